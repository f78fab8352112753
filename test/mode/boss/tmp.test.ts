/*
 * Prints how the boss battle goes for players of five levels and checks nothing. Every level
 * starts from the same seed and boss health, so that the printed lines can be compared, and its
 * battle is closed before the next one opens.
 */
import { test } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Battle_Boss } from "../../../src/mode/boss/Battle_Boss";
import { SerBossProxy } from "../../../src/model/boss/SerBossProxy";
import { seed } from "../../battle/arena";
import { openField } from "../../battle/field";
import { startPlayer } from "../../mission/player";
import { closeDungeon, send } from "../fuben/dungeon";
import { openStory } from "../secret/story";

test("balance", async () => {
    const game = await openField();
    for (const level of [35, 45, 60, 80, 100]) {
        startPlayer(level, 10);
        seed(1);
        SerBossProxy.instance.curHP.setv(60_000_000);
        const battle = openStory(Battle_Boss as never, 5, null);
        send(battle, 10);
        for (const hero of battle._friends) hero.skill.open_auto = true;
        const log: string[] = [];
        const alive = () => battle._friends.filter(h => !h.isDead).length;
        let s = 0;
        for (; s < 130 && !BattleManager.isEnd; s++) {
            game.run(1000);
            // Logs at s = 5, 25, 45 and so on; the step has already run, so 5s stands for six
            // seconds played.
            if (s % 20 === 5) log.push(`${s}s ${alive()} ${CampManager.instance.getNum(0)}/${CampManager.instance.getNum(1)}`);
        }
        // The loop raises s once more after the last step, so s is the number of seconds played,
        // 130 at most.
        console.log(level, s, alive(), (battle as any)._hurt.v, log.join(" | "));
        closeDungeon(battle);
    }
}, 300_000);
