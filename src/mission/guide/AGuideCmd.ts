import type { Cmd_Guide_Handler } from "./Cmd_Guide_Handler";

/** One step of a guide's script. */
export class AGuideCmd {
    protected _handler: Cmd_Guide_Handler | null = null;
    /** The command's type, then its arguments. */
    protected _fields: readonly string[] = [];

    initilize(handler: Cmd_Guide_Handler, fields: readonly string[]): void {
        this._handler = handler;
        this._fields = fields;
    }

    start(): void {}

    detroy(): void {
        this._handler = null;
        this._fields = [];
    }

    protected getNum(index: number): number {
        return Number.parseInt(this._fields[index], 10) || 0;
    }
}
