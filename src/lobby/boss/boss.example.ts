/*
 * Prepares example states of the server boss: the lobby window with a living or a dead boss, and
 * the battle itself. Each example first runs evening, which writes the clock, the health, the
 * ranking and the lord's damage into the shared proxies, because the scenes read them from there.
 */
import { Counter } from "../../config/ids/Counter";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SerBossProxy } from "../../model/boss/SerBossProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { RankData } from "../../net/req/rank/RankData";
import { exampleLord } from "../exampleLord";

const NAMES = ["南宫破军大将", "阿斗不哭", "白马银枪", "卖草鞋的", "夜观天象"];

/** An evening on which the lords have hurt the boss already. */
function evening(health = 0.62): void {
    exampleLord();
    TimeProxy.instance.cur.stamp = new Date(2030, 0, 5, 20).getTime();
    const boss = SerBossProxy.instance;
    // A health of 0 gives the dead boss. An undefined health falls back to 0.62 through the
    // default parameter.
    boss.curHP.setv(Math.floor(health * boss.curInfo.hp));
    // Place 12 lies outside the ten entries, which fits the lord's 358200 damage: the tenth entry
    // still has 2480000 - 9 * 190000 = 770000.
    boss.rankNum = 12;
    boss.rankList = Array.from(
        { length: 10 },
        (_, i) => new RankData(i + 1, { value: 100 + i, score: 2_480_000 - 190_000 * i, extra: JSON.stringify([NAMES[i % 5]]) }),
    );
    MarkProxy.instance.row(Counter.BOSS_DAMAGE).cur.setv(358_200);
}

const lobby = (health?: number) => (): void => {
    evening(health);
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(SceneID.SER_BOSS));
};

export default {
    SERBOSS_UI: lobby(),
    SERBOSS_DEAD: lobby(0),
    SERBOSS_FIGHT: () => {
        evening();
        void SceneManager.instance.createBattle(Location.BOSS, null, false, false);
    },
};
