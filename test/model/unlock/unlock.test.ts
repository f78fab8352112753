/*
 * Checks what the stage on the ladder and the lord's level open, in which order the features are
 * listed, and which message a closed gate shows. Tests set stage or level on the shared proxies
 * first, and the gates read them when asked.
 */
import { beforeEach, expect, test } from "vitest";
import type { Feature } from "../../../src/config/ids/Feature";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { UnlockManager } from "../../../src/model/unlock/UnlockManager";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import { startModel } from "../../worlds/model";

let said: string[];
beforeEach(async () => {
    ({ said } = await startModel());
});

const gates = () => UnlockProxy.instance;

test("a feature opens once the ladder has passed its stage", () => {
    HellProxy.instance.loadData = [4, [101, 105]];
    // Being at stage 4 is not enough for feature 20, which needs it passed; ids 99 and 7 get the
    // plain refusal.
    expect([2, 20, 99, 7].map(id => gates().isOpen(id as Feature, true))).toEqual([true, false, false, false]);
    expect(said).toEqual([
        'popText:通过炼狱第<font color="accent">4</font>层开放<font color="accent">押镖</font>',
        "popText:暂未开放",
        "popText:暂未开放",
    ]);
    expect(HellProxy.instance.saveData).toEqual([4, [101, 105]]);
    HellProxy.instance.loadData = null;
    expect(HellProxy.instance.saveData).toEqual([1, []]);
});

test("rewards to take stand first, then what opens next, then what is done", () => {
    HellProxy.instance.cur.setv(4);
    gates().loadData = "15&77";
    // 15 is already taken and goes last; 77 matches no listed feature and is missing from the
    // save.
    expect(gates().list.map(({ baseInfo }) => baseInfo.id)).toEqual([2, 20, 16, 15]);
    expect([gates().getNext()?.baseInfo.id, gates().canGet, gates().isAllGet, gates().saveData]).toEqual([20, true, false, "15"]);
    gates().loadData = null;
    expect(gates().saveData).toBeNull();
    expect([gates().getInfoWithHell(12)?.id, gates().getInfoWithHell(13)]).toEqual([16, null]);
});

test("payments, chat and the union's wars have gates of their own", () => {
    LordProxy.instance.vo.level.setv(15);
    expect([UnlockManager.isPayOpen(true), UnlockManager.isChatOpen(true), UnlockManager.isFarwarOpen(true)]).toEqual([false, true, false]);
    // The open chat says nothing; only the two shut gates leave a message.
    expect(said).toEqual([
        'popText:通过炼狱第<font color="accent">1</font>层开放充值',
        'popText:主公<font color="accent">40</font>级开放远征',
    ]);
});
