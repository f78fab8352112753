import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import type { TextID } from "../../core/texts";
import { ask } from "../../net/ask";
import type { UnionLeaveReq } from "../../net/req/union/UnionLeaveReq";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { AWordPanel } from "./AWordPanel";

/** What has to be written to leave for good. */
const YES = "yes";

/** Ends the lord's membership once he has written that he means it. */
export abstract class ALeavePanel extends AWordPanel {
    /** Tells that it is done. */
    protected abstract readonly farewell: TextID;
    protected abstract newReq(): UnionLeaveReq;

    protected async submit(words: string): Promise<void> {
        if (words !== YES || !(await ask(this.newReq()))) return;
        ConfirmFrame.instance.create(Lang.load(this.farewell), () => void SceneManager.instance.create(SceneID.HOME));
    }
}
