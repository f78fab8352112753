/*
 * Runs one leaderboard tab from request to reward. The first initilize calls overSubmit, where a
 * subclass picks the board and score; the reply lands in submitCallback, which stores rank and
 * rows and shows them if the tab is still in front. Later calls show the stored rows without
 * asking again. The rank also decides whether the box may be opened and which reward it holds.
 * cleanData forgets everything, so the next opening asks anew.
 */
import { CommonText } from "../../config/CommonText";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { Board, RankReward } from "../../config/ids/Board";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import type { snum } from "../../core/snum";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { LordProxy } from "../../model/lord/LordProxy";
import { takeOnce } from "../../model/takeOnce";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Rank_Submit_Req } from "../../net/req/rank/Rank_Submit_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { ARankUI } from "./ARankUI";
import type { RankPanel } from "./RankPanel";
import { RankRewardPanel } from "./RankRewardPanel";

const PAGE = 50;

/** A leaderboard. Submits the player's score once and caches the reply until the window closes. */
export abstract class RankChildPanel extends BasePanel<ARankUI> {
    protected override readonly daily = true;
    private rank = 0;
    private rows: RankData[] | null = null;
    /**
     * True from sending until cleanData, destroy or the request's other callback; it blocks a
     * second request and marks a reply as wanted.
     */
    private asked = false;
    private rewards: RankRewardPanel | null = null;
    private readonly request = new Rank_Submit_Req();

    /** `rewardType` selects the rewards; it is not the id of the board. */
    constructor(
        private readonly window: RankPanel,
        private readonly rewardType: RankReward,
    ) {
        super(false);
        this.request.initCallback(this.submitCallback, this, () => {
            // Without this reset rows would stay null and the flag true, so the tab could never
            // ask again.
            this.asked = false;
        });
    }

    protected override place(): void {
        this.add(this._ui, this.window.group);
    }

    initilize(): void {
        if (this.rows) this.show();
        else if (!this.asked) {
            this.asked = true;
            this.overSubmit();
        }
    }

    override show(): void {
        super.show();
        // Rows and rank come from the stored reply, but the player's own value is read afresh.
        this._ui.initilize(this.rows ?? [], this.rank, this.myNum);
    }

    /** The player's own value on this board. */
    get myNum(): number {
        return 0;
    }

    protected overSubmit(): void {}

    /** Submits a score, with the hero or pet who earned it. */
    protected submit(board: Board, score: number, best: { br: snum; roleInfo: RoleInforVO } | undefined, ...more: number[]): void {
        const { nickname, curPay } = StoreProxy.instance.store;
        const played = TxtUtils.convertTimeDHMS(60 * TimeProxy.instance.playTime);
        // Order matters: name, level, best rating and its id take places 0 to 3, so the first
        // number in more lands at 4, where RankHellItem reads it.
        const leader = [best?.br.v ?? 0, best?.roleInfo.id ?? 0];
        const extra = [nickname, LordProxy.instance.vo.level.v, ...leader, ...more, played, curPay.v];
        this.request.send(board, Math.floor(score), false, PAGE, extra);
    }

    /** Fetches the board without submitting a score. */
    protected submitNone(board: Board): void {
        this.request.send(board, 0, false, PAGE, null);
    }

    submitCallback(rank: number, rows: RankData[]): void {
        // Drops a reply that arrives after the window was closed or the panel destroyed.
        if (!this.asked) return;
        this.rank = rank;
        this.rows = rows;
        // If another tab is in front, the rows just wait for the next initilize.
        if (this.window.isShown(this)) this.show();
    }

    override onPanel({ nameType }: PanelEvent<ARankUI>): void {
        if (nameType === "btnGet") this.handleGet();
        else if (nameType === "btnReward") this.showReward();
    }

    handleGet(): void {
        if (this.rank <= 0) return;
        if (!RankProxy.instance.isRewardTime) {
            EffectManager.addPopLang(CommonText.RANK_REWARD_HOUR);
            return;
        }
        const rewards = RankProxy.instance.searchInfo(this.rewardType, this.rank)?.rewardArr;
        // No reward range for this rank, or a refusal by takeOnce, leaves the box as it is.
        if (!rewards || !takeOnce(this._ui.markVO.cur, rewards)) return;
        this._ui.showGet();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    showReward(): void {
        // Built at the first press and reused afterwards.
        this.rewards ??= new RankRewardPanel();
        this.rewards.initilize(RankProxy.instance.getList(this.rewardType));
    }

    cleanData(): void {
        this.rows = null;
        this.rank = 0;
        this.asked = false;
        this.close();
    }

    override destroy(): void {
        super.destroy();
        this.asked = false;
        this.rewards?.destroy();
    }
}
