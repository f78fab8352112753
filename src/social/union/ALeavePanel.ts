import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import type { TextID } from "../../core/texts";
import { ask } from "../../net/ask";
import type { UnionLeaveReq } from "../../net/req/union/UnionLeaveReq";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { AWordPanel } from "./AWordPanel";

/** The word that has to be typed as a confirmation. */
const YES = "yes";

/** Ends the player's membership, after he has typed a confirmation. */
export abstract class ALeavePanel extends AWordPanel {
    /** Message after leaving. */
    protected abstract readonly farewell: TextID;
    protected abstract newReq(): UnionLeaveReq;

    protected async submit(words: string): Promise<void> {
        if (words !== YES || !(await ask(this.newReq()))) return;
        ConfirmFrame.instance.create(Lang.load(this.farewell), () => void SceneManager.instance.create(SceneID.HOME));
    }
}
