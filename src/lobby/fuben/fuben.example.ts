/*
 * Maps the names of windows and scenes to examples that put them on screen. The leaderboards are
 * built from made-up rows, while the entrances and fights come from shared helpers that take a
 * dungeon or a location with its data.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Dungeon } from "../../config/ids/Dungeon";
import { HonorGoal } from "../../config/ids/Progress";
import { Layers } from "../../core/Layers";
import { Location } from "../../core/scene/Location";
import { place } from "../../engine/Place";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { RankData } from "../../net/req/rank/RankData";
import { exampleFight, exampleHub, exampleLord } from "../exampleLord";
import { FjzHelpPanel } from "./FjzHelpPanel";
import type { ARankBoardUI } from "./rank/ARankBoardUI";
import { RankDxcUI } from "./rank/RankDxcUI";
import { RankFjzUI } from "./rank/RankFjzUI";
import { RankFubenUI } from "./rank/RankFubenUI";
import { SldSweepPanel } from "./SldSweepPanel";

/** A leaderboard in its window, with the player at the seventh place. */
const board = (tab: 0 | 1, newUI: () => ARankBoardUI) => (): void => {
    // In this function the name means the leaderboard view and hides the browser's global window.
    const window = new RankFubenUI();
    // Fakes a touch so that the tab control switches to this tab. The event is null, so a listener
    // that read it would fail.
    window[`btnTab${tab}`].emit("pointerdown", null as never);
    const names = ["常山赵子龙", "卖草鞋的", "江东小霸王孙伯符", "周扛刀", "阿斗"];
    // The extra array has the order that ARankBoardItem unpacks: name, strength, role id, level.
    // Row i = 6 has place 7, name 6 % 5 = 1, strength 30000 - 594 = 29406 and level 24, which
    // agrees with the 7 and 24 given as the player's own below.
    const rows = Array.from(
        { length: 12 },
        (_, i) => new RankData(i + 1, { value: i, score: 0, extra: JSON.stringify([names[i % 5], 30_000 - 99 * i, 601, 30 - i]) }),
    );
    window.group.addChild(newUI()).initilize(rows, 7, 24);
    place(window, { centerX: 0, centerY: 0 });
    Layers.popLayer.addChild(window);
};

/**
 * Tab 0 belongs to the ambush and tab 1 to the maze, as in RankFubenPanel's boards; a wrong number
 * would light the other tab. Fight data is passed as a function, so the lookup waits until the
 * helper asks.
 */
export default {
    SCENE_FUBEN_UI: exampleHub(),
    DJT_ENTER_UI: exampleHub(Dungeon.DJT),
    FJZ_ENTER_UI: exampleHub(Dungeon.FJZ),
    SLD_ENTER_UI: exampleHub(Dungeon.SLD),
    SLYJ_ENTER_UI: exampleHub(Dungeon.SLYJ),
    JXT_ENTER_UI: exampleHub(Dungeon.JXT),
    FUBEN_ENTER_UI: exampleHub(Dungeon.JBC),
    FUBEN_ENTER_11: exampleHub(Dungeon.LFZD),
    BLC_ENTER_UI: exampleHub(Dungeon.BLC),
    CLSL_ENTER_UI: exampleHub(Dungeon.CLSL),
    FJZ_HELP_UI: () => new FjzHelpPanel().show(),
    SWEEP_NUM_UI: () => {
        // Comes before the dungeon's data is read for the panel.
        exampleLord();
        new SldSweepPanel(FubenProxy.instance.getVO(Dungeon.SLD), HonorGoal.SLD, () => {}).show();
    },
    RANK_FJZ_UI: board(0, () => new RankFjzUI()),
    RANK_DXC_UI: board(1, () => new RankDxcUI()),
    BATTLE_JBC_UI: exampleFight(Location.JBC, () => null),
    FUBEN_DJT: exampleFight(Location.DJT, () => FubenProxy.instance.getVO(Dungeon.DJT).list[0]),
    FUBEN_YHTX: exampleFight(Location.YHTX, () => null),
    FUBEN_SLD: exampleFight(Location.SLD, () => null),
    FUBEN_SLYJ: exampleFight(Location.SLYJ, () => ConfigGame.instance.dict.fuben_slyj[0]),
    FUBEN_JXT: exampleFight(Location.JXT, () => LordProxy.instance.vo.hero.list[0]),
    FUBEN_BLC: exampleFight(Location.BLC, () => null),
    FUBEN_CLSL: exampleFight(Location.CLSL, () => ConfigGame.instance.dict.fuben_clsl[0]),
    TOWER_1: exampleFight(Location.TOWER, () => AreaProxy.instance.getVO(1)),
};
