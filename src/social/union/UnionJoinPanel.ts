/*
 * Offers guilds to a player without one, who can apply, search, draw another list or found a
 * guild. The list is requested before the window opens and kept between showings, until a guild
 * event empties it. Applications are marked on the kept entries, so they are still visible when
 * the window is opened again.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { WindowSet } from "../../home/WindowSet";
import type { RankUnionData } from "../../model/union/RankUnionData";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_Addapply_Req } from "../../net/req/union/Union_Addapply_Req";
import { Union_Get_List_Req } from "../../net/req/union/Union_Get_List_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { UnionJoinItem } from "./UnionJoinItem";
import { UnionJoinUI } from "./UnionJoinUI";

/** The guilds of the server, for a lord who is in none: he asks to join one, or founds his own. */
export class UnionJoinPanel extends TweenPanel<UnionJoinUI> {
    protected override readonly view = UnionJoinUI;
    private guilds: RankUnionData[] = [];
    private readonly windows = new WindowSet();

    constructor() {
        super(true, 1, "UNION_POP_BG_jpg");
        this.open_frame_hide = true;
    }

    /** Closes when a guild takes the lord in. */
    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_UNION, () => {
            // Emptied even if the window is closed, so the next initilize requests a fresh list.
            this.guilds = [];
            if (this.isOpen && UnionProxy.instance.isJoin) this.close();
        });
    }

    /** Requests the list only if there is none from before. */
    async initilize(): Promise<void> {
        // A failed request leaves the window closed. An empty list from the server is accepted and
        // shown, but asked for again next time.
        if (!this.guilds.length && !(await this.fetch())) return;
        this.show();
        this._ui.initilize(this.guilds);
    }

    override onPanel({ nameType, data }: PanelEvent<UnionJoinUI | UnionJoinItem, RankUnionData>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRand") void this.redraw();
        else if (nameType === "btnJoin") void this.join(data);
        else if (nameType === "btnSearch") void this.windows.open("UnionSearchPanel");
        else if (nameType === "btnCreate") void this.windows.open("UnionCreatePanel");
    }

    private async fetch(): Promise<boolean> {
        const answer = await ask(new Union_Get_List_Req());
        if (answer) [this.guilds] = answer;
        // Tests for a reply, not for content: a reply with no guilds still returns true.
        return answer !== null;
    }

    private async redraw(): Promise<void> {
        // After a failure the old list stays on screen and in the field.
        if (!(await this.fetch())) return;
        this._ui.initilize(this.guilds);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private async join(guild: RankUnionData): Promise<void> {
        if (!(await ask(new Union_Addapply_Req(), guild.unionID))) return;
        // The row shows this same object, so the refresh below is enough to swap its button for
        // the note. It happens only after the server accepts.
        guild.isApply = true;
        this._ui.scroll.refresh();
    }

    override destroy(): void {
        this.windows.destroy();
        super.destroy();
    }
}
