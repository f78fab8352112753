import { Layers } from "../core/Layers";
import { COMMANDS } from "./commands";
import { GameConsole } from "./GameConsole";

/** Gives developers their command bar. */
export class ConsoleHandler {
    private readonly bar = new GameConsole();

    initilize(): void {
        Layers.main.addChild(this.bar);
        for (const [name, command] of Object.entries(COMMANDS)) this.bar.addCommand(name, values => run(command, values));
    }
}

/** Runs a command only with valid whole numbers, so that a typo cannot damage the save. */
function run(command: (...numbers: number[]) => void, values: string[]): void {
    if (values.length >= command.length && values.every(value => /^\s*\d+\s*$/.test(value))) command(...values.map(Number));
}
