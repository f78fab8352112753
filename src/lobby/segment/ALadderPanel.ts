/*
 * Holds what the lobbies of segment ladders have in common: buttons, daily reward, paid search and
 * the request for an opponent. Subclasses supply the season and the segment reached, and run the
 * search itself through the callback given to askSearch(). Rewards go through take(), which
 * redraws the view on success. The windows and the request belong to the panel and are destroyed
 * with it.
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import type { Board } from "../../config/ids/Board";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import type { snum } from "../../core/snum";
import { Ink } from "../../engine/inks";
import { WindowSet } from "../../home/WindowSet";
import type { ASeason } from "../../model/duel/ASeason";
import type { RewardVO } from "../../model/good/RewardVO";
import { takeOnce } from "../../model/takeOnce";
import { ask } from "../../net/ask";
import { Rank_Get_Opponent_Req } from "../../net/req/rank/Rank_Get_Opponent_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { canPay } from "../fuben/checkEntry";
import { LobbyText } from "../LobbyText";
import type { ALadderUI } from "./ALadderUI";

/** The lobby of a ladder of segments: opponents are searched for, and the segment pays once a day. */
export abstract class ALadderPanel<View extends ALadderUI> extends ScenePanel<View> {
    protected override readonly daily = true;
    protected readonly windows = new WindowSet();
    private readonly request = new Rank_Get_Opponent_Req();

    protected abstract get season(): ASeason<SegmentInforVO>;
    protected abstract get segment(): number;

    constructor(private readonly board: Board) {
        super();
    }

    override layout(): void {
        super.layout();
        // Keeps the money label right while the lobby is open; show() covers changes from before
        // that.
        this.listen(EventName.REFRESH_ASSET, this._ui.showMoney, this._ui);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this._ui.showMoney();
    }

    /**
     * Buttons not named here are ignored, so a subclass has to handle its own and pass the rest
     * on.
     */
    override onPanel({ nameType }: PanelEvent<View>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnMoney") void this.windows.open("MallPanel");
        else if (nameType === "btnGetSeg") this.takeSegmentReward();
    }

    private takeSegmentReward(): void {
        const { getseg } = this.season;
        // A value other than 0 means the reward has been taken, so a further tap does nothing.
        if (getseg.v) return;
        // Without a row for the current segment there is nothing to pay, and the player is told
        // so.
        const row = this.season.getInfo(this.segment);
        if (row) this.take(getseg, row.rewardArr);
        else EffectManager.addPopLang(LobbyText.NO_SEGMENT);
    }

    /**
     * Redraws only when takeOnce() reports success; otherwise the view stays as it is.
     */
    protected take(taken: snum, rewards: RewardVO[]): void {
        if (takeOnce(taken, rewards)) this._ui.refresh();
    }

    /** Asks for confirmation when the search is not free. */
    protected askSearch(search: (price: number) => Promise<void>): void {
        // Read once and kept, so the price shown in the prompt, checked after the answer and
        // passed to the search is the same, even if the season changes meanwhile.
        const price = this.season.searchPrice;
        // A truthy status means a free search: it starts at once with price 0 and without a
        // prompt.
        if (this.season.searchStatus) void search(0);
        else
            PromptFrame.instance.create(Lang.load(LobbyText.ASK_BUY_RIVAL, Ink.accent, price), () => {
                // Checked only after confirmation, since the player's means can change while the
                // prompt is open.
                if (canPay(price)) void search(price);
            });
    }

    /** Null when the server found nobody. */
    protected async findOpponent(): Promise<RankData | null> {
        // Just the first entry of the answer is used; a missing answer and an empty list both
        // become null.
        return (await ask(this.request, this.board, this.season.rankNum.v))?.[0] ?? null;
    }

    override destroy(): void {
        this.windows.destroy();
        this.request.destroy();
        super.destroy();
    }
}
