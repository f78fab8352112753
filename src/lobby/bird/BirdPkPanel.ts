/*
 * Runs the bird arena from the search for an opponent to the result of the match. A search needs
 * the ban list and a bird that may fight; it ends in BirdPkSearchPanel, which calls back into
 * startBattle. Bird_Battle_Handler plays the match and reports its end to setResult, and
 * battleCallback restores the lobby once the result is confirmed. The steps share BirdPkProxy,
 * above all its battleBird, which must be set before a match starts.
 */
import { CommonText } from "../../config/CommonText";
import { Board, RankReward } from "../../config/ids/Board";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SceneManager } from "../../core/scene/SceneManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { BirdBattlePlayerVO } from "../../model/bird/BirdBattlePlayerVO";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { endMatch, type Outcome, startMatch } from "../../model/bird/fightMatch";
import { countSearch } from "../../model/duel/countSearch";
import type { BirdExtra } from "../../net/api/arena";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { Bird_Battle_Handler } from "../../town/bird/Bird_Battle_Handler";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { LobbyText } from "../LobbyText";
import { ALadderPanel } from "../segment/ALadderPanel";
import { BirdPkSearchPanel } from "./BirdPkSearchPanel";
import { BirdPkText } from "./BirdPkText";
import { BirdPkUI } from "./BirdPkUI";

/** The arena's lobby, and the matches that are fought in it. */
export class BirdPkPanel extends ALadderPanel<BirdPkUI> {
    protected override readonly view = BirdPkUI;
    private readonly battle = new Bird_Battle_Handler(this.setResult, this);
    private opponent: BirdPkSearchPanel | null = null;

    constructor() {
        super(Board.BIRD);
        this.battle.changeBG("IMG_BIRD_PK_BG_jpg");
    }

    protected get season(): BirdPkProxy {
        return BirdPkProxy.instance;
    }

    protected override enterDay(): Promise<boolean> {
        return BirdPkProxy.instance.enter();
    }

    protected get segment(): number {
        return BirdPkProxy.instance.segment.v;
    }

    override onPanel(event: PanelEvent<BirdPkUI>): void {
        switch (event.nameType) {
            case "btnSearch":
                void this.checkSearch();
                break;
            case "btnGetRank":
                this.takeRankReward();
                break;
            case "btnShowRank":
                void this.windows.open("RankRewardPanel", [RankProxy.instance.getList(RankReward.BIRD)]);
                break;
            case "btnShowSeg":
                void this.windows.open("BirdPkRewardPanel");
                break;
            case "btnBag":
                void this.windows.open("BirdPkBagPanel");
                break;
            default:
                super.onPanel(event);
        }
    }

    private takeRankReward(): void {
        const { rankNum, getrank } = BirdPkProxy.instance;
        // A place of 0 means there is none to reward, and a set getrank means the reward was
        // taken; both taps are ignored silently.
        if (!rankNum.v || getrank.v) return;
        if (!RankProxy.instance.isRewardTime) {
            EffectManager.addPopLang(CommonText.RANK_REWARD_HOUR);
            return;
        }
        // A place without an entry in the reward table yields undefined, and then nothing is
        // taken.
        const rewards = RankProxy.instance.searchInfo(RankReward.BIRD, rankNum.v)?.rewardArr;
        if (rewards) this.take(getrank, rewards);
    }

    private async checkSearch(): Promise<void> {
        const arena = BirdPkProxy.instance;
        // Without the list nobody can tell whether a bird is left. If the request fails, the
        // search ends before the player is asked for a price.
        if (!arena.banList) {
            if (!(await arena.reqBanList())) return;
            this._ui.refreshBan();
        }
        if (arena.isAllBan) {
            EffectManager.addPopLang(BirdPkText.NO_BIRD_LEFT);
            return;
        }
        // Must come before the search panel opens, since that panel and startBattle read
        // battleBird without a null check.
        arena.checkBattleBird();
        this.askSearch(price => this.meetOpponent(price));
    }

    /**
     * The search is counted with its price after an opponent with a usable bird has turned up, so
     * an empty result or a broken record is not counted.
     */
    private async meetOpponent(price: number): Promise<void> {
        const found = await this.findOpponent();
        if (!found) return;
        if (!isBird(found.extras<BirdExtra>()[3])) return EffectManager.addPopLang(LobbyText.RIVAL_GONE);
        countSearch(this.season, price);
        await StoreProxy.instance.saveAwait();
        this._ui.refresh();
        // Built for the first opponent and reused for later ones.
        this.opponent ??= new BirdPkSearchPanel(this);
        this.opponent.initilize(found);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_DONGDONG");
    }

    /** Takes the stake and saves before the match, so that closing the page cannot avoid a defeat. */
    async startBattle(enemy: BirdVO, nickname: string): Promise<void> {
        const bird = BirdPkProxy.instance.battleBird!;
        startMatch();
        await StoreProxy.instance.saveAwait();
        const own = newFighter(bird, StoreProxy.instance.store.nickname);
        // The health the bird has left becomes its maximum for this match: with 60 of 100 left, it
        // starts at 60 of 60.
        own.maxHP.setv(own.curHP.v);
        this.battle.start(own, newFighter(enemy, nickname, true));
        this.opponent?.setVisible(false);
    }

    /**
     * Settles the outcome and starts the submission at once, but returns a function that waits for
     * the submission before it shows the result. The birds are read here because battleCallback
     * later removes the match.
     */
    private setResult(won: boolean, hp: number): () => Promise<void> {
        const outcome = endMatch(won, hp, this.battle.birdMine!.vo, this.battle.birdEnemy!.vo);
        const submitted = this.submit();
        return async () => {
            await submitted;
            this.showResult(won, outcome);
        };
    }

    /**
     * A defeat, a win and a win that reaches a new segment have their own text and sound. The
     * segment's name is looked up just in the last case, as reached holds its id only then.
     */
    private showResult(won: boolean, { points, reached }: Outcome): void {
        if (!won) {
            this.tell(Lang.load(BirdPkText.LOST, Ink.good, points), "AUDIO_FAIL");
            EffectManager.addScreenColor(Ink.bad);
        } else if (reached) {
            this.tell(Lang.load(BirdPkText.WON_SEGMENT, Ink.good, points, row("bird_segment", reached).name), "AUDIO_LEVELUP");
            EffectManager.addScreenColor(Ink.good);
        } else this.tell(Lang.load(BirdPkText.WON, Ink.good, points), "AUDIO_BIRD_CHEER");
    }

    /**
     * The outcome is saved before the score goes out, one after the other.
     */
    private async submit(): Promise<void> {
        await StoreProxy.instance.saveAwait();
        await BirdPkProxy.instance.submitScore();
    }

    private tell(text: string, sound: string): void {
        ConfirmFrame.instance.create(text, this.battleCallback, this, false, sound);
    }

    /**
     * Runs when the result is confirmed: clears the match away, redraws the standing, shows the
     * frame layer again and restarts the scene's music.
     */
    private battleCallback(): void {
        this.battle.remove();
        this._ui.refresh();
        Layers.frameLayer.visible = true;
        SceneManager.instance.cur?.playBGM();
    }

    override destroy(): void {
        this.battle.destroy();
        this.opponent?.destroy();
        super.destroy();
    }
}

/** Whether the record describes a valid bird. */
function isBird(record: string): boolean {
    // BirdPkSearchUI builds the enemy from this record without testing it again, so it must hold
    // twelve finite numbers, the first being the id of a known bird. Eleven values or a NaN are
    // refused.
    const values = ArrayUtils.stringToNumArr(record);
    return values.length === 12 && values.every(Number.isFinite) && BirdProxy.instance.getInfo(values[0]) !== null;
}

/** Arena birds attack twice as fast. */
function newFighter(bird: BirdVO, nickname: string, full = false): BirdBattlePlayerVO {
    const fighter = new BirdBattlePlayerVO(bird, full);
    fighter.name = nickname;
    // The value acts as the time between attacks, so half of it doubles the pace: 2 becomes 1.
    fighter.rof.setv(0.5 * bird.rof.v);
    return fighter;
}
