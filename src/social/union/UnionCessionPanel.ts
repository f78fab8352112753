/*
 * Lets the leader choose an heir among the other members and transfers the leadership after a
 * confirmation. A tapped row reaches onPanel, which asks first; only then does handOver send the
 * request. Once the server accepts, the local ranks are changed to match and the hall behind is
 * refreshed.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { escapeText } from "../../engine/markup";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { UnionProxy } from "../../model/union/UnionProxy";
import { UnionRank } from "../../net/api/UnionRank";
import { ask } from "../../net/ask";
import { Union_Cession_Req } from "../../net/req/union/Union_Cession_Req";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { UnionCessionUI } from "./UnionCessionUI";
import type { UnionHallPanel } from "./UnionHallPanel";
import { UnionText } from "./UnionText";

/** The leader hands the guild over. */
export class UnionCessionPanel extends TweenPanel<UnionCessionUI> {
    protected override readonly view = UnionCessionUI;

    constructor(private readonly _parent: Pick<UnionHallPanel, "refreshUnion">) {
        super(true, 1);
    }

    override show(): void {
        super.show();
        // The filter builds a new array but keeps the member objects, so changing heir.level later
        // also changes the guild's own list.
        this._ui.initilize(UnionProxy.instance.own.members.filter(member => !member.isLeader));
    }

    override onPanel({ nameType, data }: PanelEvent<UnionCessionUI, UnionMemberData>): void {
        if (nameType === "btnClose") this.close();
        else
            PromptFrame.instance.create(
                Lang.load(UnionText.ASK_CEDE, Ink.accent, escapeText(data.nickname)),
                () => void this.handOver(data),
            );
    }

    private async handOver(heir: UnionMemberData): Promise<void> {
        if (!(await ask(new Union_Cession_Req(), heir.uid))) return;
        // The old leader steps down before the heir is raised. In the reverse order the loop could
        // meet the heir as a leader and demote him as well.
        for (const member of UnionProxy.instance.own.members) if (member.isLeader) member.level = UnionRank.MEMBER;
        heir.level = UnionRank.LEADER;
        this.close();
        this._parent.refreshUnion();
        ConfirmFrame.instance.create(Lang.load(UnionText.CEDED), null, null, false, "AUDIO_STAR");
    }
}
