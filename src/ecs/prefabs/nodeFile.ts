/** Format and loading of scene files and models: trees of 3D nodes in JSON. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { Backdrop } from "../../engine/space/Backdrop";
import { Camera } from "../../engine/space/Camera";
import { Node3D } from "../../engine/space/Node3D";

export interface NodeFile {
  name: string;
  kind?: "camera" | "backdrop";
  /** In a layout, 0 marks a prefab's position, and 1 that of a prefab with overrides; see GrounpPrefabSystem. */
  layer?: number;
  position?: [x: number, y: number, z: number];
  /** Rotation in degrees. */
  euler?: [x: number, y: number, z: number];
  scale?: [x: number, y: number, z: number];
  data?: Record<string, unknown>;
  children?: NodeFile[];
}

const kinds = { node: Node3D, camera: Camera, backdrop: Backdrop };

/** Builds nodes from a loaded file. Returns null if it is missing or invalid, which is logged. */
export function buildNodesFromFile(url: string): Node3D | null {
  try {
    const file = ModuleCenter.ResModule.Get3DRes(url) as NodeFile | null;
    if (file) return buildNodes(file);
    GameLog.Erro(`没有加载“${url}”`);
  } catch (error) {
    GameLog.Erro(`“${url}”打不开：`, error);
  }
  return null;
}

function buildNodes(file: NodeFile): Node3D {
  const { name, kind = "node", layer = 0, data = {}, children = [] } = file;
  const { position = [0, 0, 0], euler = [0, 0, 0], scale = [1, 1, 1] } = file;
  const node = new kinds[kind](name);
  node.layer = layer;
  node.data = data;
  node.localPosition.set(...position);
  node.localEuler.set(...euler);
  node.localScale.set(...scale);
  for (const child of children) node.addChild(buildNodes(child));
  return node;
}
