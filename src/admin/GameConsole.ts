/*
 * Shows a command line over the lower edge of the screen and passes what is typed to commands
 * registered with `addCommand`. Key events move it between hidden and visible: the open key shows
 * it with an empty line, the arrow keys walk through earlier lines, and Enter hides it and runs
 * the line. The last lines survive a reload in local storage.
 */
import { Graphics } from "pixi.js";
import { Layers } from "../core/Layers";
import { Box } from "../engine/Box";
import { Stage } from "../engine/Stage";
import { TextInput } from "../engine/TextInput";
import { parsed } from "../platform/BasePlatform";

const KEY = { open: 192, run: 13, previous: 38, next: 40 };
const STORED = "console";
const LINES = 25;
const HEIGHT = 50;

type Command = (values: string[]) => void;

/** A bar at the lower edge where developers type commands; the back-quote key opens it. */
export class GameConsole extends Box {
    private readonly commands = new Map<string, Command>();
    private readonly ground = new Graphics();
    private readonly field = new TextInput({}, { size: 22, colour: "#ffffff" });
    private history: string[] = parsed<string[]>(localStorage.getItem(STORED)) ?? [];
    /** Index of the shown history entry; one past the end for an empty line. */
    private index = 0;

    constructor() {
        super();
        this.field.label = "txtLine";
        this.field.position.set(4, 4);
        this.addChild(this.ground, this.field);
        this.visible = false;
        this.fit();
        Stage.on("resize", () => this.fit());
        addEventListener("keyup", event => this.onKey(event));
    }

    /**
     * A second command with the same name replaces the first.
     */
    addCommand(name: string, command: Command, owner: unknown = null): void {
        this.commands.set(name, command.bind(owner));
    }

    private fit(): void {
        this.y = Layers.sh - HEIGHT;
        this.ground.clear().rect(0, 0, Layers.sw, HEIGHT).fill({ color: 0, alpha: 0.8 });
        this.field.resize(Layers.sw, HEIGHT - 8);
    }

    private onKey(event: KeyboardEvent): void {
        // While the bar is hidden, all keys but the opening one are ignored; once it is visible,
        // that key no longer has an effect here and Enter is what closes it.
        if (!this.visible) {
            if (event.keyCode !== KEY.open) return;
            this.visible = true;
            this.turn(this.history.length);
        } else if (event.keyCode === KEY.run) this.run();
        else if (event.keyCode === KEY.previous || event.keyCode === KEY.next) {
            this.turn(this.index + (event.keyCode === KEY.next ? 1 : -1));
            event.preventDefault();
        }
    }

    private turn(index: number): void {
        // With three entries the index stays within 0 to 3, where 3 has no entry and gives an
        // empty line.
        this.index = Math.max(0, Math.min(this.history.length, index));
        TextInput.keyboard?.close(this.field);
        this.field.text = this.history[this.index] ?? "";
        TextInput.keyboard?.open(this.field);
    }

    private run(): void {
        TextInput.keyboard?.close(this.field);
        this.visible = false;
        const line = this.field.text;
        this.field.text = "";
        if (line === "" || line === " ") return;
        // A line typed again moves to the end instead of being listed twice, and beyond 25 the
        // oldest is dropped.
        this.history = [...this.history.filter(old => old !== line), line].slice(-LINES);
        localStorage.setItem(STORED, JSON.stringify(this.history));
        // "add,5,2" calls `add` with the strings "5" and "2"; an unknown name does nothing, though
        // the line is already in the history.
        const [name, ...values] = line.split(",");
        this.commands.get(name)?.(values);
    }
}
