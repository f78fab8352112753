import { Union_Dismiss_Req } from "../../net/req/union/Union_Dismiss_Req";
import { ALeavePanel } from "./ALeavePanel";
import { UnionDismissUI } from "./UnionDismissUI";

/** Dissolves the guild. */
export class UnionDismissPanel extends ALeavePanel {
    protected readonly farewell = 583;

    protected newUI(): UnionDismissUI {
        return new UnionDismissUI();
    }

    protected newReq(): Union_Dismiss_Req {
        return new Union_Dismiss_Req();
    }
}
