/*
 * Disturbs a running game by changing what it depends on: connection, clock, document, stage size
 * or login. `openPage` has to run before the game starts, because `look` later sends its events to
 * the very object on which the game placed its listeners. A broken connection lasts until `mend`,
 * whereas the other kinds run their course once. `lacking` separately walks the display tree for
 * pictures without a texture.
 */
import { type Container, Texture } from "pixi.js";
import { vi } from "vitest";
import { goBack } from "../../src/core/backButton";
import { AssetLoader } from "../../src/core/load/AssetLoader";
import { Image } from "../../src/engine/Image";
import { Resources } from "../../src/engine/Resources";
import { Stage } from "../../src/engine/Stage";
import { HEIGHT, NARROWEST, WIDEST } from "../../src/engine/stageSize";
import { Time } from "../../src/engine/Time";
import { sleep } from "../engine/stage";
import type { Game } from "../play";
import { Player } from "../server/Player";
import { BadLine } from "./BadLine";

const HOUR = 3_600_000;

/** A mock of `document`, as far as the game uses it. */
const newPage = () => Object.assign(new EventTarget(), { hidden: false, querySelector: () => null });

/** Interrupts players at any moment: broken connections, hidden and closed pages, other devices, midnight. */
export class Misfortune {
    /**
     * Static, since it must exist before the game and thus before an instance. It is the same
     * object as the global `document`; if the two differed, events would miss the game's
     * listeners.
     */
    private static page = newPage();
    private readonly line: BadLine;

    /** Mocks the page; call it before the game starts, which adds listeners to it. */
    static openPage(): void {
        Misfortune.page = newPage();
        vi.stubGlobal("document", Misfortune.page);
        vi.stubGlobal("location", { pathname: "/", href: "http://localhost/" });
    }

    constructor(
        private readonly game: Game,
        private readonly username: string,
        private readonly password: string,
    ) {
        // This wraps the game's `fetch`, so a second instance for the same game would put one
        // wrapper round another.
        this.line = new BadLine(game);
    }

    readonly kinds = {
        "the line breaks": () => this.line.change("dead"),
        "replies are lost": () => this.line.change("weak"),
        "nothing answers": () => this.line.change("silent"),
        "midnight passes": () => this.wakeAt(({ year, month, day }) => new Date(year, month, day + 1)),
        "the month ends": () => this.wakeAt(({ year, month }) => new Date(year, month + 1)),
        "the page sleeps": async () => {
            // Hiding is reported and handled before the three hours pass; otherwise the game would
            // see the jump in time while still visible.
            this.look(true);
            await this.game.settle(0);
            sleep(3 * HOUR);
            this.look(false);
        },
        "the page is closed": async () => {
            // what is still loading would go on in the new page, which shares its modules with the old one
            await this.game.until(() => !AssetLoader.isAwaited, "what loads");
            // The old page must hear that it is hidden before `openPage` replaces it, as `look`
            // reaches only the current one.
            this.look(true);
            await this.game.settle(0);
            Misfortune.openPage();
            await this.game.reload();
        },
        "the account logs in elsewhere": async () => {
            // A separate `Player` logs in with the same username and password, so the game itself
            // is told nothing here.
            const other = await new Player(this.game.address).login(this.username, this.password);
            await other.enter();
        },
        "the phone is turned": async () => {
            // The stage stays at the narrowest width afterwards.
            for (const width of [WIDEST, NARROWEST]) {
                Stage.resize(width, HEIGHT);
                await this.game.settle(500);
            }
        },
        "Back is pressed": async () => {
            // The game runs between presses, so that each one meets what the previous one left on
            // the screen.
            for (let i = 0; i < 3; i++) {
                goBack();
                await this.game.settle(700);
            }
        },
    } satisfies Record<string, () => void | Promise<void>>;

    /** Repairs the connection. */
    mend(): void {
        this.line.change("good");
    }

    /** Confirms messages about the connection. */
    answer(): void {
        this.line.answer();
    }

    /**
     * Sleeps until a local date computed from today's, with months counted from 0. `Date` carries
     * overflow over: on 31 December, day 32 of month 11 becomes 1 January of the next year. At
     * 22:30 the next midnight is normally 5,400,000 ms away.
     */
    private wakeAt(moment: (today: { year: number; month: number; day: number }) => Date): void {
        const now = new Date(Time.now());
        sleep(moment({ year: now.getFullYear(), month: now.getMonth(), day: now.getDate() }).getTime() - now.getTime());
    }

    private look(hidden: boolean): void {
        // Set before the event, because listeners read `hidden` while they handle it.
        Misfortune.page.hidden = hidden;
        Misfortune.page.dispatchEvent(new Event("visibilitychange"));
    }
}

/** Visible pictures whose textures are missing. */
export function lacking(node: Container): string[] {
    // A hidden or fully transparent node rules out its whole subtree.
    if (!node.visible || node.alpha === 0) return [];
    // Counts only names that `Resources` knows, so a picture with an unknown name is not reported.
    const own =
        node instanceof Image && typeof node.source === "string" && Resources.hasRes(node.source) && node.texture === Texture.EMPTY
            ? [node.source]
            : [];
    return [...own, ...node.children.flatMap(lacking)];
}
