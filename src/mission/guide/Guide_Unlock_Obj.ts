import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { AGuideObj } from "./AGuideObj";
import { Cmd_Guide_Handler } from "./Cmd_Guide_Handler";

/** Steps that fetch the features' presents, which are left out when all are taken. */
const TO_PRESENTS = /btnUnlock|UnlockUI/;

/** Shows a feature that has just opened, and the way to it. */
export class Guide_Unlock_Obj extends AGuideObj {
    info!: UnlockInforVO;
    private _handler: Cmd_Guide_Handler | null = null;

    override start(row: UnlockInforVO): void {
        this.info = row;
        if (row.cmdArr) {
            const { canGet } = UnlockProxy.instance;
            this._handler = new Cmd_Guide_Handler(this);
            this._handler.initilize(row.cmdArr.filter(step => canGet || !TO_PRESENTS.test(step)));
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
