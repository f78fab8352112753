import { ConfigGame } from "../../config/ConfigGame";
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { place } from "../../engine/Place";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import { FjzHelpPanel } from "./FjzHelpPanel";
import { RankFjzUI } from "./rank/RankFjzUI";
import { SldSweepPanel } from "./SldSweepPanel";

/** A lord with heroes of that level, for whom all dungeons are open. */
function start(level = 60): void {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(90);
    const lord = LordProxy.instance.vo;
    lord.level.setv(level);
    lord.hero.list.length = 0;
    for (const id of [601, 607, 612, 606, 615, 609, 410, 413]) {
        const hero = new HeroGameVO(id, lord);
        hero.level.setv(level);
        hero.skillVO.level.setv(5);
        hero.updateAtt();
        lord.hero.addNew(hero);
    }
    GoodProxy.instance.addItem(1001, 500, false);
    SceneManager.willSave = false;
}

/** The hub, with a dungeon's window over it as after a battle. */
const hub =
    (id = 0) =>
    () => {
        start();
        const param = id ? { type: SceneParam.SHOW_MODULE, data: FubenProxy.instance.getVO(id) } : null;
        AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.create(SceneID.FUBEN, param, false, false));
    };

const fight = (location: number, data: () => unknown) => () => {
    start();
    void SceneManager.instance.createBattle(location, data(), false, false);
};

const board = (name: string, entries: number): RankData[] =>
    Array.from(
        { length: entries },
        (_, i) => new RankData(i + 1, { value: i, score: 0, extra: JSON.stringify([name + i, 30_000 - 99 * i, 601, 30 - i]) }),
    );

export default {
    SCENE_FUBEN_UI: hub(),
    DJT_ENTER_UI: hub(1),
    FJZ_ENTER_UI: hub(4),
    SLD_ENTER_UI: hub(6),
    SLYJ_ENTER_UI: hub(7),
    JXT_ENTER_UI: hub(8),
    FUBEN_ENTER_UI: hub(9),
    FUBEN_ENTER_11: hub(11),
    BLC_ENTER_UI: hub(10),
    CLSL_ENTER_UI: hub(12),
    FJZ_HELP_UI: () => new FjzHelpPanel().show(),
    SWEEP_NUM_UI: () => {
        start();
        new SldSweepPanel(FubenProxy.instance.getVO(6), 309, () => {}).show();
    },
    RANK_FJZ_UI: () => {
        const view = new RankFjzUI();
        view.initilize(board("周仓", 12), 7, 24);
        place(view, { centerX: 0, centerY: 0 });
        Layers.popLayer.addChild(view);
    },
    BATTLE_JBC_UI: fight(107, () => null),
    FUBEN_DJT: fight(100, () => FubenProxy.instance.getVO(1).list[0]),
    FUBEN_YHTX: fight(101, () => null),
    FUBEN_SLD: fight(104, () => null),
    FUBEN_SLYJ: fight(105, () => ConfigGame.instance.dict.fuben_slyj[0]),
    FUBEN_JXT: fight(106, () => LordProxy.instance.vo.hero.list[0]),
    FUBEN_BLC: fight(108, () => null),
    FUBEN_CLSL: fight(110, () => ConfigGame.instance.dict.fuben_clsl[0]),
    TOWER_1: fight(2, () => AreaProxy.instance.getVO(1)),
};
