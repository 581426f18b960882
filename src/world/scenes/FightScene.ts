/** The days of a run, in the camp or on the ship. */
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { PrefabName } from "../../ecs/prefabs/PrefabName";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import { AnimatorSystem } from "../../ecs/systems/AnimatorSystem";
import { AutoDestroySystem } from "../../ecs/systems/AutoDestroySystem";
import { FollowSystem } from "../../ecs/systems/FollowSystem";
import { GrounpPrefabSystem } from "../../ecs/systems/GrounpPrefabSystem";
import { Vector3 } from "../../engine/space/Vector";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { theRun } from "../../rules/run/now";
import { BgMoveSystem } from "../systems/BgMoveSystem";
import { BTFSMSystem } from "../systems/BTFSMSystem";
import { BuffSystem } from "../systems/BuffSystem";
import { CameraSystem } from "../systems/CameraSystem";
import { ClickTipSwingSystem } from "../systems/ClickTipSwingSystem";
import { ColorFilterSystem } from "../systems/ColorFilterSystem";
import { ConditionalShowSystem } from "../systems/ConditionalShowSystem";
import { EventDealSystemSystem } from "../systems/EventDealSystemSystem";
import { FunctionSystem } from "../systems/FunctionSystem";
import { GameRuleSystem } from "../systems/GameRuleSystem";
import { ManStatusBubbleSystem } from "../systems/ManStatusBubbleSystem";
import { PreLoadSystem } from "../systems/PreLoadSystem";
import { skeletonFile } from "../systems/RenderSpine2DSystem";
import { ShadowSystem } from "../systems/ShadowSystem";
import { SkillSystem } from "../systems/SkillSystem";
import { SoundSystem } from "../systems/SoundSystem";
import { SpaceMapDecorSystem } from "../systems/SpaceMapDecorSystem";
import { SpineSkinSystem } from "../systems/SpineSkinSystem";
import { TouchSystem } from "../systems/TouchSystem";
import { UnitInitSystem } from "../systems/UnitInitSystem";
import { Crossing } from "./Crossing";
import { Daylight } from "./Daylight";
import { Feelings } from "./Feelings";
import { Homestead } from "./Homestead";
import { lookNow } from "./hours";
import { IslandScene } from "./IslandScene";
import { islandOf } from "./islands";
import { Limelight } from "./Limelight";
import { Locals } from "./Locals";
import { Outing } from "./Outing";
import { Pastimes } from "./Pastimes";
import { ShipLight } from "./ShipLight";
import { Signs } from "./Signs";
import { Spectacle } from "./Spectacle";
import { Weather } from "./Weather";

/** The largest skeleton of the camp. */
const SCENERY = "Beach";
/** Small ones that have to be there in the moment in which somebody taps. */
const atHand = ["Answer", "AnswerLabel", "LimelightCone", "LimelightPool", "LimelightLamp"];

export class FightScene extends IslandScene {
  override readonly gameName = "Fight";
  readonly crossing = new Crossing(this.world);
  private readonly daylight = new Daylight(this);
  private readonly shipLight = new ShipLight(this.world);
  private readonly pastimes = new Pastimes(this.world);
  private readonly homestead = new Homestead(this.world);
  private readonly locals = new Locals(this.world);
  private readonly weather = new Weather(this.world);
  private readonly signs = new Signs(this.world);
  private readonly spectacle = new Spectacle(this.world);
  private readonly limelight = new Limelight(this, this.spectacle);
  readonly outing = new Outing(this);
  readonly feelings = new Feelings(this.world);

  protected override GetSceneUrl() {
    return ResPath.GetScenePath("fightScene1");
  }
  protected override NecessaryRes() {
    const list = super.NecessaryRes();
    for (const table of tables().unreadEvents) list.AddDataFile(table);
    return list;
  }
  protected override AfterNecessaryRes() {
    super.AfterNecessaryRes();
    const missing = tables().unreadEvents.filter((table) => !ModuleCenter.ResModule.GetBufferRes(table));
    if (missing.length === 0) return;
    this.isLoadFailed = true;
    GameLog.Warn("没有活动就没有这一天：", missing);
  }
  protected override OtherRes() {
    const list = super.OtherRes();
    for (const name of [SCENERY, ...atHand]) list.AddSpine(name, skeletonFile(name));
    if (!theRun().isContinued) {
      const { raft, sea } = islandOf(RunHelper.chapterID);
      list.AddSpine(raft, skeletonFile(raft));
      list.AddTEXTURE2D(sea);
    }
    list.AddTEXTURE2D(lookNow().backdrop);
    return list;
  }
  protected override AfterOtherRes() {
    super.AfterOtherRes();
    if (!this.gameElementCreator.GetPool(SCENERY)) PrefabResHelper.CreatSpine2DNodePoolByPath(SCENERY);
  }
  protected override LoadGivenUp() {
    late.GameHelper.HideLoading();
    late.SceneFlow.StartGame();
    late.GameHelper.ShowCheckDialog("今天的岛没有送到，体力已经退回。请看看网络，再出发一次。");
  }

  override Dispose() {
    this.outing.leave();
  }

  protected override InitEcsSystem() {
    this.addSystems(
      new GameRuleSystem(),
      new EventDealSystemSystem(),
      new FunctionSystem(),
      new GrounpPrefabSystem(),
      new AutoDestroySystem(),
      new FollowSystem(),
      new UnitInitSystem(),
      new BTFSMSystem(),
      new SkillSystem(),
      new BuffSystem(),
      new AnimatorSystem(),
      new BgMoveSystem(),
      new ConditionalShowSystem(),
      new ClickTipSwingSystem(),
      new ShadowSystem(),
      new CameraSystem(),
      new ColorFilterSystem(),
      new SpaceMapDecorSystem(),
      ...this.drawingSystems(),
      new SpineSkinSystem(),
      new TouchSystem(),
      new ManStatusBubbleSystem(),
      new SoundSystem(),
      new PreLoadSystem(),
    );
    ModuleCenter.UIModule.GetUI("DiaryUI").Reset();
  }

  /** The rules bring the rest: the map, the people, the days. */
  protected override Start() {
    super.Start();
    this.daylight.prepare();
    PrefabResHelper.CreatPrefabEntityUsePos(PrefabName.RuleDay, new Vector3());
  }

  /** The rules have come to their first question, or a continued run to its day. */
  protected override isSetUp() {
    const { deal, main, isAwake } = theRun();
    return deal.startDeal || (isAwake && main.day > 0);
  }

  override Update() {
    this.feelings.takeBack();
    this.crossing.Update();
    this.daylight.Update();
    this.shipLight.Update();
    this.pastimes.Update();
    this.homestead.Update();
    this.locals.Update();
    this.weather.Update();
    this.signs.Update();
    this.spectacle.Update();
    this.limelight.Update();
    this.outing.Update();
    this.feelings.Update();
    super.Update();
  }
}
