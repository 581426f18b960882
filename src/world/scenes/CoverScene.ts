/** The scene of the home: the beach and its people behind the home screen. */
import { lateImports } from "../../core/lateImports";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { AnimatorSystem } from "../../ecs/systems/AnimatorSystem";
import { FollowSystem } from "../../ecs/systems/FollowSystem";
import { GrounpPrefabSystem } from "../../ecs/systems/GrounpPrefabSystem";
import { CameraSystem } from "../systems/CameraSystem";
import { FunctionSystem } from "../systems/FunctionSystem";
import { SoundSystem } from "../systems/SoundSystem";
import { SpineSkinSystem } from "../systems/SpineSkinSystem";
import { IslandScene } from "./IslandScene";

export const HOME_MUSIC = "CoverBGM";
/** Node of the scene file whose children are the places of prefabs. */
const PREFABS_NODE = "Prefabs";

export class CoverScene extends IslandScene {
  override readonly gameName = "Cover";

  protected override GetSceneUrl() {
    return ResPath.GetScenePath("CoverScene1");
  }
  /** The home screen works without the beach behind it. */
  protected override LoadGivenUp() {
    lateImports.GameHelper.HideLoading();
  }

  protected override InitEcsSystem() {
    this.addSystems(
      new FunctionSystem(),
      new GrounpPrefabSystem(),
      new FollowSystem(),
      new AnimatorSystem(),
      new CameraSystem(),
      ...this.drawingSystems(),
      new SpineSkinSystem(),
      new SoundSystem(),
    );
  }

  protected override Start() {
    super.Start();
    const places = this.scene3D?.child(PREFABS_NODE);
    if (places) GrounpPrefabSystem.CreatPrefab(places);
    const { AudioModule: audio } = ModuleCenter;
    const music = ResPath.GetBGM(HOME_MUSIC);
    // `SceneFlow` has started the music already in most cases; it doesn't start again.
    if (audio.nowMusic !== music || !audio.isMusicPlaying) audio.PlayMusic(music);
  }
}
