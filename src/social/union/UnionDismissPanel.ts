/*
 * Plugs the dissolution request, its view and its farewell text into ALeavePanel, which holds the
 * rest of the flow. Each newReq call returns a fresh request.
 */
import { Union_Dismiss_Req } from "../../net/req/union/Union_Dismiss_Req";
import { ALeavePanel } from "./ALeavePanel";
import { UnionDismissUI } from "./UnionDismissUI";
import { UnionText } from "./UnionText";

/** Dissolves the guild. */
export class UnionDismissPanel extends ALeavePanel {
    protected override readonly view = UnionDismissUI;
    protected readonly farewell = UnionText.DISMISSED;

    protected newReq(): Union_Dismiss_Req {
        return new Union_Dismiss_Req();
    }
}
