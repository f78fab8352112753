/*
 * Checks that the server boss can be fought from 19:00 up to, but not including, 21:00 in local
 * time, by setting the shared clock to the minutes on both sides of each limit.
 */
import { beforeEach, expect, test } from "vitest";
import { SerBossProxy } from "../../../src/model/boss/SerBossProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { startModel } from "../../worlds/model";

/**
 * The hit points tell the rows apart: 101 belongs to the second one.
 */
const tables = { server_boss: [1, 1, 0].map((open, i) => ({ open, reward: 1, arg: "101", hp: 100 + i })) };

beforeEach(() => startModel({ tables }));

test.each([
    { hour: 18, minute: 59, locked: true },
    { hour: 19, minute: 0, locked: false },
    { hour: 20, minute: 59, locked: false },
    { hour: 21, minute: 0, locked: true },
])("at $hour:$minute the server boss is locked: $locked", ({ hour, minute, locked }) => {
    TimeProxy.instance.cur.stamp = new Date(2030, 0, 1, hour, minute).getTime();
    expect(SerBossProxy.instance.isLockTime).toBe(locked);
    expect(SerBossProxy.instance.curInfo.hp).toBe(101);
});
