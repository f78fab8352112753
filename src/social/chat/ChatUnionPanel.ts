import { UnionProxy } from "../../model/union/UnionProxy";
import { AChatPanel } from "./AChatPanel";
import type { ChatHallPanel } from "./ChatHallPanel";
import { ChatUnionUI } from "./ChatUnionUI";

/** What the members of the guild say among themselves. */
export class ChatUnionPanel extends AChatPanel {
    protected override readonly view = ChatUnionUI;

    constructor(parent: ChatHallPanel) {
        super(parent, 2, 15);
    }

    protected get target(): number {
        return UnionProxy.instance.curID;
    }
}
