import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

/** Shows a feature that has just opened, and the way to it. */
export class Guide_Unlock_Obj extends AScript_Guide_Obj {
    info!: UnlockInforVO;

    override start(row: UnlockInforVO): void {
        this.info = row;
        this.confirmStart();
    }

    confirmStart(): void {
        if (this.info.cmdArr) this.run(this.info.cmdArr);
    }
}
