/*
 * Checks what happens when the server's data says that the player has no guild any more. The scene
 * he is in decides whether he gets a short notice, a message to confirm or nothing yet.
 */
import { beforeEach, expect, test } from "vitest";
import { SaveMark } from "../../src/core/scene/SaveMark";
import { SceneID } from "../../src/core/scene/SceneID";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { UnionProxy } from "../../src/model/union/UnionProxy";
import { learn } from "../../src/net/store/learn";
import { offline } from "../worlds/online";

let game: Awaited<ReturnType<typeof offline>>;
beforeEach(async () => {
    game = await offline();
});

test.each([
    { where: SceneID.HOME, told: ["news"], guild: 0 },
    { where: SceneID.UNION, told: ["confirm"], guild: 0 },
    { where: SceneID.BATTLE, told: [], guild: 7 },
])("whoever loses his guild in the scene $where is told: $told", ({ where, told, guild }) => {
    // Each case starts as a member of guild 7.
    UnionProxy.instance.initilize(7);
    LordProxy.instance.setUnion(true);
    SaveMark.instance.curID = SaveMark.instance.shownID = where;
    learn({ union: 0 });
    // Only the kind before the colon is compared, not the wording.
    expect(game.said.map(line => line.split(":")[0])).toEqual(told);
    // In battle the old guild stays in place, and the lord's flag agrees with it.
    expect([UnionProxy.instance.curID, LordProxy.instance.vo.isUnion]).toEqual([guild, guild > 0]);
});
