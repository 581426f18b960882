/**
 * PixiJS binds all buffers of a shape at once, by an extension of WebGL 1 that no mini-game host promises. Where it is missing, its
 * place is taken by lists of the calls that bind them one by one.
 */

/** Calls that bind the buffers of a shape, by the attribute that reads them. */
type VertexArray = Map<number, () => void>;
/** Key of the list of corners, which no attribute reads. */
const CORNERS = -1;

export function addVertexArrays(gl: WebGLRenderingContext) {
  if ("createVertexArray" in gl || gl.getExtension("OES_vertex_array_object")) return;
  const { bindBuffer, vertexAttribPointer } = gl;
  const getExtension: (name: string) => unknown = gl.getExtension;
  let bound: VertexArray = new Map();
  let buffer: WebGLBuffer | null = null;
  gl.bindBuffer = (target, next) => {
    bindBuffer.call(gl, target, next);
    if (target === gl.ARRAY_BUFFER) buffer = next;
    else bound.set(CORNERS, () => bindBuffer.call(gl, target, next));
  };
  gl.vertexAttribPointer = (attribute, ...layout) => {
    const source = buffer;
    const bind = () => {
      gl.bindBuffer(gl.ARRAY_BUFFER, source);
      gl.enableVertexAttribArray(attribute);
      vertexAttribPointer.call(gl, attribute, ...layout);
    };
    bind();
    bound.set(attribute, bind);
  };
  const extension = {
    createVertexArrayOES: (): VertexArray => new Map(),
    bindVertexArrayOES(next: VertexArray | null) {
      for (const attribute of bound.keys()) if (attribute !== CORNERS) gl.disableVertexAttribArray(attribute);
      bound = next ?? new Map();
      for (const bind of bound.values()) bind();
    },
    deleteVertexArrayOES() {},
  };
  Object.assign(gl, {
    getExtension: (name: string) =>
      name === "OES_vertex_array_object" ? extension : getExtension.call(gl, name),
  });
}
