import { type Container, Texture } from "pixi.js";
import { vi } from "vitest";
import { AssetLoader } from "../../src/core/load/AssetLoader";
import { Image } from "../../src/engine/Image";
import { Resources } from "../../src/engine/Resources";
import { Time } from "../../src/engine/Time";
import { sleep } from "../engine/stage";
import type { Game } from "../play";
import { Player } from "../server/Player";
import { BadLine } from "./BadLine";

const HOUR = 3_600_000;

/** A page as far as the game asks it whether anybody looks. */
const newPage = () => Object.assign(new EventTarget(), { hidden: false, querySelector: () => null });

/** What interrupts players in the middle of whatever they do. */
export class Misfortune {
    private static page = newPage();
    private readonly line: BadLine;

    /** Before the game starts, which listens to its page. */
    static openPage(): void {
        Misfortune.page = newPage();
        vi.stubGlobal("document", Misfortune.page);
        vi.stubGlobal("location", { pathname: "/" });
    }

    constructor(
        private readonly game: Game,
        private readonly username: string,
        private readonly password: string,
    ) {
        this.line = new BadLine(game);
    }

    readonly kinds = {
        "the line breaks": () => this.line.change("dead"),
        "nothing answers": () => this.line.change("silent"),
        "midnight passes": () => this.wakeAt(({ year, month, day }) => new Date(year, month, day + 1)),
        "the month ends": () => this.wakeAt(({ year, month }) => new Date(year, month + 1)),
        "the page sleeps": async () => {
            this.look(true);
            await this.game.settle(0);
            sleep(3 * HOUR);
            this.look(false);
        },
        "the page is closed": async () => {
            // what is still loading would go on in the new page, which shares its modules with the old one
            await this.game.until(() => !AssetLoader.isAwaited, "what loads");
            this.look(true);
            await this.game.settle(0);
            Misfortune.openPage();
            await this.game.reload();
        },
        "the account logs in elsewhere": async () => {
            const other = await new Player(this.game.address).login(this.username, this.password);
            await other.enter();
        },
    } satisfies Record<string, () => void | Promise<void>>;

    /** What was broken is whole again. */
    mend(): void {
        this.line.change("good");
    }

    /** The player reads what the game asks about the line, and says yes. */
    answer(): void {
        this.line.answer();
    }

    private wakeAt(moment: (today: { year: number; month: number; day: number }) => Date): void {
        const now = new Date(Time.now());
        sleep(moment({ year: now.getFullYear(), month: now.getMonth(), day: now.getDate() }).getTime() - now.getTime());
    }

    private look(hidden: boolean): void {
        Misfortune.page.hidden = hidden;
        Misfortune.page.dispatchEvent(new Event("visibilitychange"));
    }
}

/** Pictures that are on the screen without their pixels. */
export function lacking(node: Container): string[] {
    if (!node.visible || node.alpha === 0) return [];
    const own =
        node instanceof Image && typeof node.source === "string" && Resources.hasRes(node.source) && node.texture === Texture.EMPTY
            ? [node.source]
            : [];
    return [...own, ...node.children.flatMap(lacking)];
}
