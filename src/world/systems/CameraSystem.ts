/** Keeps the scene's camera on its target and within the map, shakes it, and shows what lies behind everything. */
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { CameraComponent } from "../../ecs/components/CameraComponent";
import { ShakeCameraComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import { Render3DComponent } from "../../ecs/components/Render3DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { GameCore } from "../../ecs/GameCore";
import { SystemBase } from "../../ecs/SystemBase";
import { mapscaleyByz } from "../../ecs/systems/places";
import { engine } from "../../engine/Engine";
import { Backdrop } from "../../engine/space/Backdrop";
import { Camera } from "../../engine/space/Camera";
import type { Node3D } from "../../engine/space/Node3D";
import { Vector3 } from "../../engine/space/Vector";
import { RunHelper } from "../../rules/RunHelper";
import { CameraShake } from "./CameraShake";
import { ColorHexUtil } from "./ColorHexUtil";

/** In the model: it carries the camera, which has its name, and the backdrop. */
const HOLDER = "Camera";
const CLEAR = "#46b2ea";
/** Height of the seen part of the world, on a screen of this shape. */
const [VERTICAL_SIZE, USUAL_RATIO] = [26, 1.77];
/** Every shake is as strong as this. */
const SHAKE = 0.2;
/** Shares of the way to the target in one update. */
const FOLLOWING = 10 * 0.016;
const FREE = 5;
/** The target may move so far before the camera goes after it. */
const SLACK = 0.1;

const BEHIND_ALL = -1000;
/** ms in which another picture takes the place of the one behind everything. */
const FADING = 900;

/** The same width of the world is seen on every screen. */
function fitToStage(camera: Camera) {
  const { stageWidth: width, stageHeight: height } = engine.stage;
  camera.viewport.width = width;
  camera.viewport.height = height;
  camera.verticalSize = VERTICAL_SIZE * (height / width / USUAL_RATIO);
}

interface Eye {
  camera: Camera;
  backdrop: Backdrop | null;
  /** What the backdrop shows, or will when it has come. */
  shown: string;
  shake: CameraShake;
}

export class CameraSystem extends SystemBase {
  override systemName = "CameraSystem";
  private readonly grounp = new EntityMatcher([CameraComponent.id, TransformComponent.id]);
  private readonly targetPos = new Vector3();
  private readonly eyes = new Map<CameraComponent, Eye>();
  /** The picture behind everything is on its way. */
  isBackdropLoading = false;

  override Update() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const component = entity.GetComponent(CameraComponent);
      const { pos } = entity.GetComponent(TransformComponent);
      const eye = this.eyes.get(component);
      if (eye) {
        fitToStage(eye.camera);
        this.showBackdrop(eye, component);
      }
      if (component.useShake) {
        component.useShake = false;
        component.shakeValue = SHAKE;
        eye?.shake.StartShake(SHAKE, component.shakeTime);
      }
      if (component.state === CameraComponent.state_InGame) this.follow(component, pos);
      if (component.state === CameraComponent.state_Free) this.goFree(component, pos);
      eye?.shake.Update();
    }
  }

  /** When the nodes stand where they are to be seen in this frame. */
  override LateUpdate() {
    for (const { camera, backdrop } of this.eyes.values()) backdrop?.follow(camera);
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (component instanceof CameraComponent) this.setUp(entity, component);
    if (component instanceof ShakeCameraComponent) {
      const camera = this.world.GetSingleComponent(CameraComponent);
      if (camera) camera.useShake = true;
    }
  }

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof CameraComponent)) return;
    const eye = this.eyes.get(component);
    eye?.backdrop?.view.removeFromParent();
    eye?.shake.Stop(); // the next scene may get the same node
    this.eyes.delete(component);
    component.camera = null;
  }

  SetLayer(node: Node3D, layer: number) {
    node.layer = layer;
    for (const child of node.children) this.SetLayer(child, layer);
  }

  private setUp(entity: Entity, component: CameraComponent) {
    const holder = entity.GetComponent(Render3DComponent)?.sp?.child(HOLDER);
    const camera = holder?.child(HOLDER);
    if (!holder || !(camera instanceof Camera)) {
      GameLog.Erro("场景里没有相机");
      return;
    }
    fitToStage(camera);
    camera.orthographic = component.state === CameraComponent.state_InGame;
    camera.fieldOfView = 60;
    camera.clearColour = ColorHexUtil.hexToVec3(CLEAR);
    component.camera = camera;
    const backdrop = holder.children.find((node) => node instanceof Backdrop) ?? null;
    const eye = { camera, backdrop, shown: "", shake: new CameraShake(camera) };
    this.eyes.set(component, eye);
    if (backdrop) GameCore.NowGame.gameRoot.addChild(backdrop.view).depth = BEHIND_ALL;
    this.showBackdrop(eye, component);
  }

  /** Also when it is to change. */
  private showBackdrop(eye: Eye, { bgPath: path, bgLight: light }: CameraComponent) {
    const { backdrop } = eye;
    const wanted = `${path} ${light}`;
    if (!backdrop || !path || eye.shown === wanted) return;
    eye.shown = wanted;
    GameLog.Warn("背景", path, PlatformType.IsIPhoneXScreen);
    this.isBackdropLoading = true;
    const waitNoLonger = () => {
      this.isBackdropLoading = false;
    };
    const onDone = () => {
      waitNoLonger();
      const texture = engine.loader.texture(path);
      if (texture && !backdrop.destroyed && eye.shown === wanted) backdrop.fadeTo(texture, light, FADING);
    };
    engine.loader.load([{ url: path, kind: "picture" }], { onRetry: waitNoLonger, onDone });
  }

  private follow({ followTargetId }: CameraComponent, pos: Vector3) {
    const target = this.world.GetEntity(followTargetId)?.GetComponent(TransformComponent)?.pos;
    if (!target) return;
    const { targetPos } = this;
    const { mapSize } = RunHelper;
    if (target.x - pos.x > SLACK) targetPos.x = target.x - SLACK;
    else if (target.x - pos.x < -SLACK) targetPos.x = target.x + SLACK;
    targetPos.z = 0;
    targetPos.y = Math.max(2, Math.min(mapSize.z - 5, target.y + target.z * mapscaleyByz + 1));
    Vector3.lerp(pos, targetPos, FOLLOWING, pos);
    this.stayOnMap(pos);
  }

  private goFree({ freePos }: CameraComponent, pos: Vector3) {
    this.targetPos.set(freePos.x, pos.y, 0);
    Vector3.lerp(pos, this.targetPos, FREE * TimeMgr.LimitTimeDelta, pos);
    this.stayOnMap(pos);
  }

  /** The map runs from x 0 to the negative. */
  private stayOnMap(pos: Vector3) {
    const { mapSize, sideLimit } = RunHelper;
    pos.x = Math.max(sideLimit - mapSize.x, Math.min(-sideLimit, pos.x));
  }
}
