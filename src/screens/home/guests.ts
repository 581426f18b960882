/**
 * Who stands on the shore: as long as no dock lies below the green button, they come up to it, and leave room for a signpost.
 * A high dock pushes the button up, and them with it.
 */
import { CameraComponent } from "../../ecs/components/CameraComponent";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import { RunHelper } from "../../rules/RunHelper";
import { nowWorld } from "../../rules/state/nowWorld";
import type { CoverUIComponent } from "../../ui/bindings/InGameUI";

/** They and their shadows; whoever sits on the lookout stays there. */
const standing = ["Role1_Chuichui", "Role1_Limei", "Shadow"];
/** So many times as large and as far apart; px that their middle moves to the left. On a tall phone they come past the lookout. */
const alone = [
  { larger: 1.46, apart: 1.4, left: 60 },
  { larger: 1.68, apart: 1.56, left: 24 },
];
const besidePost = [
  { larger: 1.08, apart: 1.04, left: -11 },
  { larger: 1.4, apart: 1.24, left: -64 },
];
/** Where they are beside it, and where they have passed it: px from the washing line down to their feet. */
const [BESIDE, PASSED] = [960, 1080];
/** px from their feet to the green button, from the washing line to the foot of the cards, and up to a head. */
const [GAP, CARDS, TALL] = [30, 520, 224];

/** Where the scene has put each of them. */
const usual = new WeakMap<TransformComponent, { x: number; z: number; size: number }>();

/** To be called every frame: a window may change its shape. False until the scene is there, which comes later than the screen. */
export function comeUp(view: CoverUIComponent) {
  const world = nowWorld();
  const eye = world?.GetSingleCompoentEntity(CameraComponent);
  const camera = eye?.GetComponent(CameraComponent)?.camera;
  if (!world || !camera) return false;
  const isFree = !view.m_dock.visible;
  const [near, nearer] = view.m_post.visible ? besidePost : alone;
  const feet = view.m_btn_go.y - GAP;
  const way = feet - view.m_scenePanel.y;
  const share = Math.max(0, Math.min(1, (way - BESIDE) / (PASSED - BESIDE)));
  const between = (what: keyof (typeof alone)[number]) => near[what] + (nearer[what] - near[what]) * share;
  const room = (way - CARDS) / TALL;
  const larger = isFree ? Math.max(1, Math.min(between("larger"), room)) : Math.min(1, room);
  const px = camera.verticalSize / view.height;
  const height = eye?.GetComponent(TransformComponent)?.pos.y ?? 0;
  const z = (height + (view.height / 2 - feet) * px) / RunHelper.mapscaleyByz;
  for (const place of placesOf(world)) {
    const home = usual.get(place) ?? { x: place.pos.x, z: place.pos.z, size: place.scale.y };
    usual.set(place, home);
    place.pos.x = isFree ? home.x * between("apart") + between("left") * px : home.x;
    place.pos.z = isFree ? z : Math.max(home.z, z);
    place.scale.y = home.size * larger;
    place.scale.x = Math.sign(place.scale.x) * place.scale.y;
  }
  return true;
}

function placesOf(world: EcsWorld) {
  const people = world
    .GetEntitys([RenderSpine2DComponent.id, TransformComponent.id])
    .filter((one) => standing.includes(one.GetComponent(RenderSpine2DComponent).spName));
  const shadows = world
    .GetEntitys([RenderSprite2DComponent.id, TransformComponent.id])
    .filter((one) => standing.includes(one.GetComponent(RenderSprite2DComponent).spName));
  return [...people, ...shadows].map((one) => one.GetComponent(TransformComponent));
}
