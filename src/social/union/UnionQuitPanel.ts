import { UnionProxy } from "../../model/union/UnionProxy";
import { Union_Quit_Req } from "../../net/req/union/Union_Quit_Req";
import { ALeavePanel } from "./ALeavePanel";
import { UnionQuitUI } from "./UnionQuitUI";

/** Leaves the guild; its leader cannot. */
export class UnionQuitPanel extends ALeavePanel {
    protected readonly farewell = 584;

    protected newUI(): UnionQuitUI {
        return new UnionQuitUI();
    }

    protected newReq(): Union_Quit_Req {
        return new Union_Quit_Req();
    }

    protected override async submit(words: string): Promise<void> {
        if (!UnionProxy.instance.data?.myData?.isLeader) await super.submit(words);
    }
}
