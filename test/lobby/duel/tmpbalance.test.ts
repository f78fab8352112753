/*
 * Measures how evenly fights are matched instead of checking anything: there is no assertion, only
 * one line of text per fight. For each of five levels it plays two rounds of duels against the
 * rivals on offer, then six solo fights. The battles are built directly from fetched lords,
 * without the lobby's windows, so the loop itself has to clear the end flag, run the clock and
 * tidy up after each fight.
 */
import { writeFileSync } from "node:fs";
import { test } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { Layers } from "../../../src/core/Layers";
import { readLord } from "../../../src/lobby/duel/readLord";
import { Battle_Duel } from "../../../src/mode/duel/Battle_Duel";
import { Battle_Solo } from "../../../src/mode/solo/Battle_Solo";
import { DuelProxy } from "../../../src/model/duel/DuelProxy";
import { SoloProxy } from "../../../src/model/duel/SoloProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { Get_Player_Lord_Req } from "../../../src/net/req/rank/Get_Player_Lord_Req";
import { Rank_Get_Opponent_Req } from "../../../src/net/req/rank/Rank_Get_Opponent_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { answer } from "../../home/window";
import { startPlayer } from "../../mission/player";
import type { Game } from "../../play";
import { openArenas } from "./arenas";

let game: Game;
// The timeout at the end allows five minutes of real time, as the many fights run in a single
// test.
test("balance", async () => {
    game = await openArenas();
    const out: string[] = [];
    for (const level of [6, 12, 24, 45, 60]) {
        for (const round of [1, 2]) {
            startPlayer(level, 9);
            // Each round starts a new player, so progress and clock have to be set again after it.
            HellProxy.instance.cur.setv(90);
            TimeProxy.instance.cur.stamp = new Date(2030, 0, 5, 15).getTime();
            await StoreProxy.instance.saveAwait();
            await DuelProxy.instance.gotoScene(true);
            await DuelProxy.instance.checkRival();
            const own = DuelProxy.instance.curBR;
            // Loops over a copy, so that a change to the list during a fight can't disturb the
            // round.
            for (const rival of [...DuelProxy.instance.list]) {
                const [text] = await answer(new Get_Player_Lord_Req(), rival.uid);
                rival.lordVO = readLord(text);
                // The flag is shared by all battles. Left true by the last fight, it would end the
                // next loop before its first step.
                BattleManager.isEnd = false;
                const battle = new Battle_Duel({ location: 3, data: rival });
                battle.initilize();
                game.run(6100);
                let s = 0;
                // Each step plays 500 ms and counts half a second, up to 50. The 6.1 seconds
                // before the loop aren't included in s.
                for (; !BattleManager.isEnd && s < 50; s += 0.5) game.run(500);
                const won = !game.shows("BATTLE_DUEL_LOSE_UI");
                // The rating is given relative to the lord's own: 1200 against 1000 is written as
                // 1.20.
                out.push(
                    `L${level} ${rival.nickname} br ${(rival.battleRate / own).toFixed(2)} won ${won} ${s}s left ${(battle as any)._top.friendPer}/${(battle as any)._top.enemyPer}`,
                );
                battle.destroy();
                Layers.setLock(false);
            }
        }
        startPlayer(level, 9);
        SoloProxy.instance.checkMyTeam();
        await StoreProxy.instance.saveAwait();
        await SoloProxy.instance.submitScore();
        for (let i = 0; i < 6; i++) {
            // An opponent is asked for anew before each fight, based on the lord's place after his
            // score was submitted.
            const [rankData] = await answer(new Rank_Get_Opponent_Req(), 8, SoloProxy.instance.rankNum.v);
            const [text] = await answer(new Get_Player_Lord_Req(), rankData.uid);
            BattleManager.isEnd = false;
            const battle = new Battle_Solo({ location: 9, data: { rankData, lordVO: readLord(text) } });
            battle.initilize();
            let s = 0;
            for (; !BattleManager.isEnd && s < 70; s += 0.5) game.run(500);
            const won = !game.shows("BATTLE_SOLO_LOSE_UI");
            out.push(
                `SOLO L${level} ${(battle as any).handler.seconds} won ${won} ${s}s left ${(battle as any)._top.friendPer}/${(battle as any)._top.enemyPer}`,
            );
            battle.destroy();
            Layers.setLock(false);
        }
    }
    // Written once at the end, so a run that breaks off leaves no new result. The folder must
    // exist, because writeFileSync doesn't create it.
    writeFileSync("/tmp/duel/balance.txt", out.join("\n"));
}, 300_000);
