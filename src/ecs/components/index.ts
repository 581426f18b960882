/** All components of this folder, for the ComponentRegistry. */
export { AnimatorComponent } from "./AnimatorComponent";
export { CameraComponent } from "./CameraComponent";
export * from "./game";
export * from "./general";
export { Render3DComponent } from "./Render3DComponent";
export { RenderSpine2DComponent } from "./RenderSpine2DComponent";
export { RenderSprite2DComponent } from "./RenderSprite2DComponent";
