import { afterAll, beforeAll, test, vi } from "vitest";
import { BasePlatform } from "../../src/login/platform/BasePlatform";
import { Layers } from "../../src/core/Layers";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { read } from "../login/read";
import { enterTown } from "../home/town";
import { startPlayer } from "../mission/player";
import { type Game, play } from "../play";
import { Monkey } from "./Monkey";
import { register } from "./walk";

let game: Game;
const errors = new Map<string, { n: number; after: string; text: string }>();
let monkey: Monkey;
const note = (kind: string, error: unknown) => {
    const text = error instanceof Error ? (error.stack ?? error.message) : String(error);
    const key = text.split("\n").slice(0, 4).join("\n");
    const old = errors.get(key);
    if (old) old.n++;
    else errors.set(key, { n: 1, after: monkey?.last + " " + kind, text: text.split("\n").slice(0, 9).join("\n") });
};
const onReject = (e: unknown) => note("rejection", e);
beforeAll(async () => {
    process.on("unhandledRejection", onReject);
    process.on("uncaughtException", onReject);
    for (const kind of ["error", "warn"] as const) {
        const old = console[kind];
        console[kind] = (...args: unknown[]) => { const e = args.find(a => a instanceof Error); note("console." + kind, e ?? args.join(" ")); };
    }
    vi.spyOn(BasePlatform.prototype, "navigate").mockReturnValue(undefined as never);
    game = await play();
    await register(game, "monkey01");
}, 120_000);
afterAll(() => game?.close());

const level = Number(process.env.LEVEL ?? 60), floors = Number(process.env.FLOORS ?? 60), steps = Number(process.env.STEPS ?? 2000);
async function reset() {
    startPlayer(level);
    StoreProxy.instance.store.nickname = "猴子";
    HellProxy.instance.cur.setv(1 + floors);
    for (const id of [1000, 1001]) GoodProxy.instance.addItem(id, 5_000_000, true);
    LordProxy.instance.curEnergy.setv(150);
    for (const vo of MissionProxy.instance.list) if (vo.baseInfo.id < level * 15) { vo.status.setv(1); vo.starNum.setv(3); }
    await enterTown(game);
}

test("monkey", async () => {
    monkey = new Monkey(game, Number(process.env.SEED ?? 1));
    await reset();
    const t = performance.now();
    let stuck = 0, lastScreen = "";
    const trail: string[] = [];
    const dead: string[] = [];
    for (let i = 0; i < steps; i++) {
        try {
            monkey.step();
            trail.push(monkey.last);
            game.run(300);
        } catch (e) { note("step", e); }
        await new Promise(d => setTimeout(d));
        if (i % 10 === 0) await new Promise(d => setTimeout(d, 2));
        const screen = [...new Set(monkey.targets().map(({ key }) => key))].join(" ");
        stuck = screen === lastScreen ? stuck + 1 : 0;
        lastScreen = screen;
        if (stuck > 60) {
            dead.push(`step ${i} ${SceneManager.curID} locked ${(Layers as any).lock.visible} targets ${monkey.targets().map(t => t.key).slice(0, 12)}\n trail ${trail.slice(-75, -55).join(" > ")}\n ${read(game).replace(/\n/g, " ").slice(-300)}`);
            stuck = 0;
            try { await reset(); } catch (e) { note("reset", e); break; }
        }
        if (game.shows("TITLE_UI") || game.shows("LOGO_UI")) { await reset(); }
    }
    const out = [`${Math.round(performance.now() - t)} ms, views ${monkey.seen.size}, parts ${monkey.touched.size}`];
    out.push(...dead.map(d => "DEAD " + d));
    for (const { n, after, text } of errors.values()) out.push(`--- ${n}x after ${after}\n${text}`);
    (await import("node:fs")).writeFileSync(process.env.MOUT ?? "/tmp/journey/monkey.txt", out.join("\n") + "\n\nSEEN " + [...monkey.seen].join(" ") + "\n\nTOUCHED " + [...monkey.touched].map(([k, n]) => k + n).join(" "));
}, 600_000);
