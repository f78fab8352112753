/*
 * Plays one continuous game in a single shared `game`: title screen, registration, the guided
 * first floor, then a list of further floors and missions. Progress is gathered in `log` and
 * printed at the end as a report to read. A thrown error stops the journey but lands in the same
 * report, with its stack, the open windows and the text on screen. `floor` and `mission` both
 * begin at HomeUI and work their way back to it, so they can follow each other in any order. Both
 * hand the fight itself to `battle`, and `calm` clears popups between steps.
 */
import type { Container } from "pixi.js";
import { afterAll, beforeAll, test } from "vitest";
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import type { WorldUI } from "../../src/mission/world/WorldUI";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { read } from "../login/read";
import { arrow, tip } from "../mission/guide/arrow";
import { type Game, play } from "../play";
import { tap } from "../touch";
import { fight } from "./fight";
import { arrive, follow } from "./walk";

let game: Game;
beforeAll(async () => {
    game = await play();
});
afterAll(() => game.close());

/**
 * Taken while the module loads, before `play()` runs, so the times in the report include starting
 * the game.
 */
const t = performance.now();
const log: string[] = [];
/**
 * Adds one line of progress: milliseconds since loading, a label, level, heroes with their levels,
 * energy and the amounts of goods 1000 and 1001. `curEnergy` is read without a guard, so LordProxy
 * must have its instance by the time this is called.
 */
const lap = (name: string) => {
    const l = LordProxy.instance?.vo;
    log.push(
        `${Math.round(performance.now() - t)} ${name} lv${l?.level.v} heroes ${l?.hero.list.map(h => h.roleInfo.name + h.level.v).join(" ")} e${LordProxy.instance.curEnergy.v} gold ${GoodProxy.instance.getNum(1000)} prem ${GoodProxy.instance.getNum(1001)}`,
    );
};
/**
 * Lists the skins of the visible LayoutEUI windows, parents before their children, with duplicates
 * dropped by the Set.
 */
export const views = (): string => {
    const out: string[] = [];
    const go = (n: Container) => {
        // Returning here skips the children too, because a window inside a hidden container is not
        // on screen even if its own flag says visible.
        if (!n.visible) return;
        if (n instanceof LayoutEUI) out.push(n.skin);
        for (const c of n.children) go(c);
    };
    go(game.stage);
    return [...new Set(out)].join(" ");
};

/**
 * Runs the game in slices of 100 and lets the event loop turn before each one, so promises and
 * timers can finish in between. A single long `run` would give them no chance. 1500 makes 15
 * slices, and 250 would be rounded up to 3.
 */
async function settleDown(ms = 1500) {
    for (let i = 0; i < ms / 100; i++) {
        await new Promise(d => setTimeout(d));
        game.run(100);
    }
}
/** any popup gone */
async function calm(want: string) {
    // Fifteen seconds of real time, not of game time: `settleDown` can run far more game time than
    // that before the limit is reached.
    const end = performance.now() + 15000;
    while (performance.now() < end) {
        // Popups are looked for before `want`, because the wanted window may already lie
        // underneath one. With DIALOG_UI over HomeUI, the dialog is tapped away first and HomeUI
        // is accepted in a later round.
        if (game.shows("DIALOG_UI")) tap(game.stage, 480, 200);
        else if (game.shows("UNLOCK_SHOW_UI") || game.shows("REWARD_GET_UI")) tap(game.stage, 480, 300);
        else if (game.shows("HELP_TIP") || game.shows("TIP_PAPER_UI")) tap(game.stage, 480, 500);
        else if (game.shows(want)) break;
        await settleDown(300);
    }
    // The loop also ends when time runs out, so the window is checked again. The error carries the
    // open windows and the text, which is what tells why the way was blocked.
    if (!game.shows(want)) throw new Error("no " + want + "\n" + views() + read(game));
    await settleDown(800);
}
/**
 * Null means the fight is undecided, which is what `battle` waits on. Both winning windows count
 * as "win".
 */
const result = () => (game.shows("WIN_HELL_UI") ? "win" : game.shows("WIN_MISSION_UI") ? "win" : game.shows("LOSE_UI") ? "lose" : null);
/**
 * Waits for a sign that the fight is there, lets `fight` play it, logs the outcome and closes the
 * result window. It returns before the next scene is reached, so callers must wait for that
 * themselves.
 */
async function battle(name: string) {
    await game.until(() => game.shows("BATTLE_FIVE_UI") || game.shows("DIALOG_UI") || !!game.find("barrack0"), "battle");
    game.run(500);
    const s = fight(game);
    await game.until(() => result() !== null, "result");
    game.run(3000);
    // A reward window can show along with the result. It is tapped away before the result is read
    // and btnClose is pressed.
    if (game.shows("REWARD_GET_UI")) {
        tap(game.stage, 480, 300);
        game.run(1000);
    }
    const r = result();
    lap(`${name} ${r} in ${s}s: ` + read(game).replace(/\n/g, " ").slice(0, 150));
    game.tap("btnClose");
    await settleDown(500);
    return r;
}
/**
 * Goes from HomeUI into the tower, picks the team, fights and returns to HomeUI. `n` only labels
 * the report; which floor is fought is up to the game.
 */
async function floor(n: number) {
    await calm("HomeUI");
    game.tap("btnHell");
    await calm("HellUI");
    // whole team
    game.tap("btnTeam");
    game.run(800);
    for (let i = 0; i < 5; i++) {
        // Rows lie 79 apart from y 155, so the fifth is at 471. Rows without a hero are skipped: a
        // lord with three heroes gets taps at 155, 234 and 313.
        if (LordProxy.instance.vo.hero.list.length > i) tap(game.stage, 300, 155 + 79 * i);
        game.run(50);
    }
    game.tap("btnOK");
    game.run(800);
    game.tap("btnEnter");
    game.run(600);
    if (game.shows("PROMPT_UI") || game.shows("CONFIRM_UI")) {
        log.push("asked " + read(game).slice(-60));
        game.tap("btnOK");
    }
    const r = await battle("floor " + n);
    await game.until(() => game.shows("HomeUI") || game.shows("HellUI"), "back");
    await settleDown(1500);
    // The fight may end in the town or in the tower. The tower is closed only when it stands
    // alone, since `calm` below waits for HomeUI.
    if (game.shows("HellUI") && !game.shows("HomeUI")) {
        game.tap("btnClose");
    }
    await calm("HomeUI");
    await led();
    lap("after floor " + n + " " + views());
    return r;
}
/**
 * Does what the game asks after a floor: up to 12 rounds of closing dialogs, unlocks and rewards,
 * or tapping where the arrow points. It then closes windows until the tower's button can be
 * reached again.
 */
async function led() {
    for (let i = 0; i < 12; i++) {
        await settleDown(800);
        if (game.shows("DIALOG_UI")) {
            // Takes the last three lines of text without the very last: of a, b, c, d it logs
            // "bc".
            log.push("  says " + read(game).trim().split("\n").slice(-3, -1).join(""));
            tap(game.stage, 480, 200);
            continue;
        }
        if (game.shows("UNLOCK_SHOW_UI")) {
            log.push("  opens " + read(game).trim().split("\n").slice(-3).join(" "));
            tap(game.stage, 480, 300);
            continue;
        }
        if (game.shows("REWARD_GET_UI")) {
            log.push("  gets");
            tap(game.stage, 480, 300);
            continue;
        }
        if (!arrow(game)) break;
        const a = tip(game),
            b = read(game);
        tap(game.stage, a.x, a.y);
        // Any change of text, or an arrow that vanished or moved sideways, counts as a reaction. A
        // failed wait is swallowed so that a tap without effect is logged as NOTHING instead of
        // ending the journey.
        await game.until(() => read(game) !== b || !arrow(game) || tip(game).x !== a.x).catch(() => {});
        await settleDown(1000);
        log.push(`  arrow ${Math.round(a.x)},${Math.round(a.y)} -> ${read(game) === b ? "NOTHING" : ""} ${views()}`);
        // The same text after the tap means the guide did not move on, so further rounds would
        // repeat the same tap.
        if (read(game) === b) break;
    }
    // Finding btnHell is not enough, as a window may cover it, hence the additional `hit`. If
    // btnClose is absent or cannot be tapped, a tap at the left edge is tried instead, six times
    // at most.
    for (let i = 0; i < 6 && !(game.find("btnHell") && game.hit("btnHell")); i++) {
        if (game.find("btnClose"))
            try {
                game.tap("btnClose");
            } catch {
                tap(game.stage, 5, 300);
            }
        else tap(game.stage, 5, 300);
        await settleDown(600);
    }
}
async function mission(id: number) {
    await calm("HomeUI");
    game.tap("btnWorld");
    await calm("WorldUI");
    const ui = game.find("WorldUI") as WorldUI;
    // The offset 40, 50 is in the town item's own coordinates, and `toGlobal` turns it into the
    // stage point that `tap` needs. The town must exist on the map for this id.
    const { x, y } = ui.getTownItem(id)!.toGlobal({ x: 40, y: 50 });
    tap(game.stage, x, y);
    await settleDown(800);
    game.tap("btnEnter");
    game.run(600);
    if (game.shows("PROMPT_UI")) {
        log.push("asked " + read(game).slice(-60));
        game.tap("btnOK");
    }
    const r = await battle("mission " + id);
    await game.until(() => game.shows("WorldUI") || game.shows("BATTLE_CAPTURE_UI"), "after");
    await settleDown(1000);
    // The capture window is optional here, whereas `mission101` insists on it.
    if (game.shows("BATTLE_CAPTURE_UI")) {
        await calm("BATTLE_CAPTURE_UI");
        log.push("capture " + read(game).replace(/\n/g, " ").slice(0, 120));
        game.tap("btnAdvise");
        await settleDown(1000);
    }
    await after();
    return r;
}
/**
 * Finds the way from whatever follows a fight back to the map, then closes the map to reach
 * HomeUI. Running out of time does not throw here; the final `calm` does if HomeUI cannot be
 * reached.
 */
async function after() {
    const end = performance.now() + 15000;
    while (performance.now() < end && !game.shows("WorldUI")) {
        if (game.shows("DIALOG_UI")) tap(game.stage, 480, 200);
        else if (game.shows("REWARD_GET_UI") || game.shows("HELP_TIP") || game.shows("TIP_PAPER_UI")) tap(game.stage, 480, 500);
        else if (game.shows("CONFIRM_UI")) {
            log.push("said " + read(game).slice(-40).replace(/\n/g, " "));
            game.tap("btnOK");
        } else if (game.shows("BATTLE_CAPTURE_UI") && game.find("btnFree")) {
            game.tap("btnFree");
        }
        await settleDown(400);
    }
    await settleDown(1000);
    lap("map " + views());
    // The loop stops as soon as WorldUI shows, even under a dialog, which would be in the way of
    // btnClose.
    if (game.shows("DIALOG_UI")) await calm("WorldUI");
    game.tap("btnClose");
    await calm("HomeUI");
}

test("the first hour", async () => {
    try {
        await arrive(game, "NOTICE_UI");
        game.tap("btnClose");
        game.run(500);
        game.tap("btnAgree");
        game.tap("btnEnter");
        game.run(500);
        game.tap("btnAccount");
        game.run(500);
        game.tap("btnReg");
        game.run(500);
        game.type("txtName", "player01");
        game.type("txtPwd0", "secret1");
        game.type("txtPwd1", "secret1");
        game.tap("btnOK");
        await arrive(game, "CONFIRM_UI");
        game.tap("btnOK");
        game.run(500);
        game.tap("btnEnter");
        await arrive(game, "NAME_CREATE_UI");
        game.type("txtInput", "周扛刀");
        game.tap("btnOK");
        await follow(game, "HomeUI");
        lap("town");
        await follow(game, "HellUI");
        lap("hell");
        await follow(game, "BATTLE_FIVE_UI");
        await battle("floor 1");
        lap("after 1");
        await follow(game, "WorldUI");
        lap("world");
        log.push(views());
        await mission101();
        // STEPS replaces the default route with words parted by spaces: "f3 102" plays a floor
        // labelled 3 and then mission 102. Floors and missions alternate at first because the
        // default order does so, not because the loop demands it.
        for (const step of process.env.STEPS
            ? process.env.STEPS.split(" ")
            : "f2 102 f3 103 f4 104 f5 105 f6 106 107 108 f7 f8 f9".split(" ")) {
            log.push("--- " + step);
            if (step[0] === "f") await floor(Number(step.slice(1)));
            else await mission(Number(step));
        }
    } catch (e) {
        log.push("!! " + (e as Error).stack);
        log.push(views());
        log.push(read(game));
    }
    console.log(log.join("\n"));
}, 120000);
/**
 * The first mission starts on the map that `follow` has just reached, so it cannot use `mission`,
 * which sets out from HomeUI.
 */
async function mission101() {
    game.run(1000);
    const ui = game.find("WorldUI") as WorldUI;
    const { x, y } = ui.getTownItem(101)!.toGlobal({ x: 40, y: 50 });
    tap(game.stage, x, y);
    game.run(600);
    game.tap("btnEnter");
    await battle("m101");
    await game.until(() => game.shows("WorldUI") || game.shows("BATTLE_CAPTURE_UI"), "after");
    await settleDown(1000);
    log.push(views());
    await calm("BATTLE_CAPTURE_UI");
    lap("capture");
    game.tap("btnAdvise");
    await settleDown(1000);
    await after();
}
