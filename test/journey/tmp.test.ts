/*
 * Sets up an advanced player directly on the model proxies and writes his save to a file, checking
 * nothing.
 */
import { test } from "vitest";
import { writeFileSync } from "node:fs";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { ConfigGame } from "../../src/config/ConfigGame";
import { openTown } from "../home/town";
import { startPlayer } from "../mission/player";
test("x", async () => {
    const game = await openTown(3);
    startPlayer(60);
    HellProxy.instance.cur.setv(61);
    // The two ids left out get nothing here, while other goods get 30 each.
    for (const row of ConfigGame.instance.getDict("good").list as { id: number }[]) if (row.id !== 1002 && row.id !== 1008) GoodProxy.instance.addItem(row.id, 30, false);
    for (const id of [1000, 1001]) GoodProxy.instance.addItem(id, 5_000_000, true);
    for (const vo of MissionProxy.instance.list) if (vo.baseInfo.id < 700) { vo.status.setv(1); vo.starNum.setv(3); }
    LordProxy.instance.curEnergy.setv(150);
    // Read after all the changes, so that the save can hold them; writeFileSync creates no
    // folders, so /tmp/journey has to exist.
    writeFileSync("/tmp/journey/mid.json", StoreProxy.instance.saveData);
    game.close();
}, 100000);
