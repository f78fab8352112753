/*
 * Gives named examples that open the views of the sheep mode with made-up data. Those of the scene
 * itself come from one factory, which fills the shared proxies first and only then asks for the
 * jump, so the scene finds its counters and ranking in place. The others open a panel directly or
 * go through exampleFight.
 */
import { Counter } from "../../config/ids/Counter";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { snum } from "../../core/snum";
import { SheepResultPanel } from "../../mode/sheep/SheepResultPanel";
import { SheepProxy } from "../../model/boss/SheepProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { RankSheepData } from "../../net/req/rank/RankSheepData";
import { exampleFight, exampleLord } from "../exampleLord";
import { SheepRegionPanel } from "./SheepRegionPanel";

/** The meadow as a lord of 冀州 finds it. */
const meadow = (regions: number) => (): void => {
    exampleLord();
    // With 0 regions this counter stays as exampleLord leaves it, and the ranking below becomes an
    // empty list.
    if (regions) MarkProxy.instance.row(Counter.SHEEP_REGION).cur.setv(3);
    MarkProxy.instance.row(Counter.SHEEP_SCORE).cur.setv(128);
    // The score falls by 900 a rank: the first region has 12480, and the last of 13 has 12480 -
    // 900 * 12 = 1680, so the longest list used here stays above zero.
    SheepProxy.instance.rankList = Array.from(
        { length: regions },
        (_, i) => new RankSheepData(i + 1, { value: String(i + 1), score: 12_480 - 900 * i }),
    );
    // The jump stands in the callback, so it waits until checkGroup reports the home group.
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(SceneID.SHEEP));
};

export default {
    SHEEP_UI: meadow(6),
    SHEEP_NEW: meadow(0),
    SHEEP_ALL: meadow(13),
    SHEEP_REGION_UI: () => new SheepRegionPanel().show(),
    SHEEP_HUNT: exampleFight(Location.SHEEP, () => null),
    SHEEP_RESULT_UI: () => {
        exampleLord();
        new SheepResultPanel({ handleQuit() {} }).initilize(new snum(128));
    },
};
