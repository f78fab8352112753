import { ConfigGame } from "../../config/ConfigGame";
import { Layers } from "../../core/Layers";
import { place } from "../../engine/Place";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { RankData } from "../../net/req/rank/RankData";
import { exampleFight, exampleHub, exampleLord } from "../exampleLord";
import { FjzHelpPanel } from "./FjzHelpPanel";
import { RankFjzUI } from "./rank/RankFjzUI";
import { SldSweepPanel } from "./SldSweepPanel";

const board = (name: string, entries: number): RankData[] =>
    Array.from(
        { length: entries },
        (_, i) => new RankData(i + 1, { value: i, score: 0, extra: JSON.stringify([name + i, 30_000 - 99 * i, 601, 30 - i]) }),
    );

export default {
    SCENE_FUBEN_UI: exampleHub(),
    DJT_ENTER_UI: exampleHub(1),
    FJZ_ENTER_UI: exampleHub(4),
    SLD_ENTER_UI: exampleHub(6),
    SLYJ_ENTER_UI: exampleHub(7),
    JXT_ENTER_UI: exampleHub(8),
    FUBEN_ENTER_UI: exampleHub(9),
    FUBEN_ENTER_11: exampleHub(11),
    BLC_ENTER_UI: exampleHub(10),
    CLSL_ENTER_UI: exampleHub(12),
    FJZ_HELP_UI: () => new FjzHelpPanel().show(),
    SWEEP_NUM_UI: () => {
        exampleLord();
        new SldSweepPanel(FubenProxy.instance.getVO(6), 309, () => {}).show();
    },
    RANK_FJZ_UI: () => {
        const view = new RankFjzUI();
        view.initilize(board("周仓", 12), 7, 24);
        place(view, { centerX: 0, centerY: 0 });
        Layers.popLayer.addChild(view);
    },
    BATTLE_JBC_UI: exampleFight(107, () => null),
    FUBEN_DJT: exampleFight(100, () => FubenProxy.instance.getVO(1).list[0]),
    FUBEN_YHTX: exampleFight(101, () => null),
    FUBEN_SLD: exampleFight(104, () => null),
    FUBEN_SLYJ: exampleFight(105, () => ConfigGame.instance.dict.fuben_slyj[0]),
    FUBEN_JXT: exampleFight(106, () => LordProxy.instance.vo.hero.list[0]),
    FUBEN_BLC: exampleFight(108, () => null),
    FUBEN_CLSL: exampleFight(110, () => ConfigGame.instance.dict.fuben_clsl[0]),
    TOWER_1: exampleFight(2, () => AreaProxy.instance.getVO(1)),
};
