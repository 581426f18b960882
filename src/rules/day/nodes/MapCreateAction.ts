/** The camp, or the ship, is there, with an empty store. */
import { MyGameConfig } from "../../../core/config/MyGameConfig";
import { TimeMgr } from "../../../core/time/TimeMgr";
import { GameUIEvents } from "../../../core/vocabulary/GameUIEvents";
import { PrefabName } from "../../../ecs/prefabs/PrefabName";
import { PrefabResHelper } from "../../../ecs/prefabs/PrefabResHelper";
import { engine } from "../../../engine/Engine";
import { Vector3 } from "../../../engine/space/Vector";
import { SaveRecordFactory } from "../../events/SaveRecordFactory";
import { RunHelper } from "../../RunHelper";
import { RuleActionNode } from "../RuleNode";

/** How much faster everything goes in a trial. */
const TRIAL_SPEED = 10;

export class MapCreateAction extends RuleActionNode {
  static readonly NodeName = "CreateMap";

  override Enter() {
    PrefabResHelper.CreatPrefabEntity(PrefabName.CameraRoot);
    const map = RunHelper.GetNowIsSpaceMode() ? PrefabName.Map_Map1_SpaceMap : PrefabName.Map_Map1_Map;
    PrefabResHelper.CreatPrefabEntityUsePos(map, new Vector3());
    const main = RunHelper.GetMainCom();
    if (main) main.ware = SaveRecordFactory.CreatBagData();
    GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_ShowDarkNow, 0);
    if (MyGameConfig.speedMode) TimeMgr.TimeScale = engine.clock.scale = TRIAL_SPEED;
    RunHelper.showMiniDiary = false;
  }
}
