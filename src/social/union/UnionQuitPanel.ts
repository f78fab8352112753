/*
 * Supplies the request and the farewell text for quitting, and leaves the rest of the course to
 * ALeavePanel.
 */
import { UnionProxy } from "../../model/union/UnionProxy";
import { Union_Quit_Req } from "../../net/req/union/Union_Quit_Req";
import { ALeavePanel } from "./ALeavePanel";
import { UnionQuitUI } from "./UnionQuitUI";
import { UnionText } from "./UnionText";

/** Leaves the guild; its leader cannot. */
export class UnionQuitPanel extends ALeavePanel {
    protected override readonly view = UnionQuitUI;
    protected readonly farewell = UnionText.LEFT;

    protected newReq(): Union_Quit_Req {
        return new Union_Quit_Req();
    }

    protected override async submit(words: string): Promise<void> {
        // A leader's submit ends here, short of the inherited one. Without guild data or an own
        // entry the check is undefined and the submit goes on.
        if (!UnionProxy.instance.data?.myData?.isLeader) await super.submit(words);
    }
}
