import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { AGuideObj } from "./AGuideObj";
import { Cmd_Guide_Handler } from "./Cmd_Guide_Handler";

/** Shows a feature that has just opened, and the way to it. */
export class Guide_Unlock_Obj extends AGuideObj {
    info!: UnlockInforVO;
    private _handler: Cmd_Guide_Handler | null = null;

    override start(row: UnlockInforVO): void {
        this.info = row;
        if (row.cmdArr) {
            this._handler = new Cmd_Guide_Handler(this);
            this._handler.initilize(row.cmdArr);
        }
        this.confirmStart();
    }

    confirmStart(): void {
        this._handler?.execute();
    }

    override destroy(): void {
        this._handler?.destroy();
        this._handler = null;
        super.destroy();
    }
}
