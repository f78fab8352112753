/*
 * Drives the game in a browser from outside: it looks into the page through `hand`, sends real
 * touches or clicks, and lets game time pass. `until` underlies the waiting methods, alternating a
 * look with a short stretch of game time until the look succeeds or patience runs out.
 */
import { mkdirSync } from "node:fs";
import type { Page } from "playwright-core";
import type { Hand } from "./hand";

/**
 * Exists only inside the page. Functions given to `evaluate` run there and cannot see variables of
 * this process, so values are handed over as arguments.
 */
declare const hand: Hand;

/**
 * Milliseconds of real time, not game time, for each single wait.
 */
const PATIENCE = 40_000;

/** Plays in a real browser by touches alone, and takes screenshots on the way. */
export class Visitor {
    private count = 0;

    constructor(
        private readonly page: Page,
        private readonly folder: string,
        /** With a finger, not with a mouse. */
        private readonly isMobile: boolean,
    ) {
        mkdirSync(folder, { recursive: true });
    }

    async picture(name: string): Promise<void> {
        // `pass` does not draw, so the real wait after it gives the browser time to paint the new
        // state.
        await this.pass(1);
        await this.page.waitForTimeout(100);
        await this.page.screenshot({ path: `${this.folder}/${++this.count}-${name}.png` });
    }

    read(): Promise<string> {
        return this.page.evaluate(() => hand.read());
    }

    shows(name: string): Promise<boolean> {
        return this.page.evaluate(name => hand.shows(name), name);
    }

    /**
     * Touches the parts in order, waiting for each until `place` gives coordinates instead of a
     * reason, so a part may appear only after the previous touch.
     */
    async tap(...parts: string[]): Promise<void> {
        for (const part of parts) {
            let place: ReturnType<Hand["place"]> = "";
            await this.until(async () => {
                place = await this.page.evaluate(name => hand.place(name), part);
                return typeof place !== "string";
            }, part);
            // The cast is needed because the compiler does not follow the assignment inside the
            // callback. `until` has thrown if no coordinates were found.
            await this.touch(place as unknown as { x: number; y: number });
        }
    }

    async type(field: string, text: string): Promise<void> {
        // The tap gives the field the focus, without which the keys would go elsewhere.
        await this.tap(field);
        await this.page.keyboard.type(text);
    }

    /** Taps through dialogues and follows the arrow, until a view is shown. */
    async follow(view: string): Promise<void> {
        await this.until(async () => {
            // Checked before any touch, so that nothing is tapped once the view is there.
            if (await this.shows(view)) return true;
            const text = await this.read();
            const arrow = await this.page.evaluate(() => hand.arrow());
            if (/跳过 »|点一下继续/.test(text)) await this.touch({ x: 480, y: 200 });
            else if (arrow) await this.touch(arrow);
            return false;
        }, view);
    }

    /** Lets the battle run faster than real time, until a view is shown. */
    async watch(view: string): Promise<void> {
        await this.until(async () => {
            // With the 0.3 seconds from `until`, each failed look costs 2.3 seconds of game time.
            await this.pass(2);
            return this.shows(view);
        }, view);
    }

    private async touch({ x, y }: { x: number; y: number }): Promise<void> {
        const { touchscreen, mouse } = this.page;
        await (this.isMobile ? touchscreen.tap(x, y) : mouse.click(x, y));
        await this.pass(0.3);
    }

    /** Lets game time pass without drawing. */
    pass(seconds: number): Promise<void> {
        return this.page.evaluate(seconds => hand.pass(seconds), seconds);
    }

    private async until(seen: () => Promise<boolean>, what: string): Promise<void> {
        const end = performance.now() + PATIENCE;
        // The condition comes before the deadline, so one that already holds returns at once, and
        // a late success still counts.
        while (!(await seen())) {
            if (performance.now() > end) throw new Error(`waited in vain for ${what}:\n${await this.read()}`);
            await this.pass(0.3);
        }
    }
}
