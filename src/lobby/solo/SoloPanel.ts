/*
 * Runs the lobby of the solo ladder by turning the taps that its view reports into windows, team
 * changes and fights. A fight begins with a search or with a tap on a ranked lord; both ways check
 * the opening hours, agree on a price and end in the same method, which fetches the rival's lord
 * and enters the battle. Season and team are kept in SoloProxy and LordProxy, so the view is
 * redrawn from there after a change.
 */
import { CommonText } from "../../config/CommonText";
import { TEAM } from "../../config/hero/team";
import { Board, RankReward } from "../../config/ids/Board";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { escapeText } from "../../engine/markup";
import { SoloProxy } from "../../model/duel/SoloProxy";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import type { SoloExtra } from "../../net/api/arena";
import { ask } from "../../net/ask";
import { Get_Player_Lord_Req } from "../../net/req/rank/Get_Player_Lord_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { DuelChoosePanel } from "../duel/DuelChoosePanel";
import { canPay } from "../fuben/checkEntry";
import { readLord } from "../readLord";
import { ALadderPanel } from "../segment/ALadderPanel";
import { SoloText } from "./SoloText";
import { SoloUI } from "./SoloUI";

/** The ladder of the season: who leads it, and whom to fight next. */
export class SoloPanel extends ALadderPanel<SoloUI> {
    protected override readonly view = SoloUI;
    private readonly choose = new DuelChoosePanel();
    private readonly lord = new Get_Player_Lord_Req();

    constructor() {
        super(Board.SOLO);
    }

    protected get season(): SoloProxy {
        return SoloProxy.instance;
    }

    protected override enterDay(): Promise<boolean> {
        return SoloProxy.instance.submitScore();
    }

    protected get segment(): number {
        return SoloProxy.instance.segID;
    }

    override onPanel(event: PanelEvent<SoloUI, RankData>): void {
        switch (event.nameType) {
            case "btnSearch":
                this.checkSearch();
                break;
            case "btnShowRank":
                void this.windows.open("RankRewardPanel", [RankProxy.instance.getList(RankReward.SOLO)]);
                break;
            case "btnShowSeg":
                void this.windows.open("SoloRewardPanel");
                break;
            case "selectTeam":
                // The method is passed without being bound, so the panel goes along as its owner.
                this.choose.initilize(LordProxy.instance.vo.hero.sortList, TEAM, CommonText.CHOOSE_FIGHTERS, this.setTeam, this);
                break;
            case "selectItem":
                this.askChallenge(event.data);
                break;
            default:
                // Names not listed above are left to the base ladder panel.
                super.onPanel(event);
        }
    }

    /**
     * The team has to be stored before the redraw, because refreshTeam reads it from LordProxy and
     * not from this argument.
     */
    private setTeam(heroes: readonly HeroGameVO[]): void {
        LordProxy.instance.setTeam("soloTeam", heroes);
        this._ui.refreshTeam();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    /** False while the ladder is closed, after a message. */
    private checkOpen(): boolean {
        if (!SoloProxy.instance.isLockTime) return true;
        EffectManager.addPopLang(SoloText.HOURS);
        return false;
    }

    private checkSearch(): void {
        // The hours come first, so a closed ladder gives its message instead of a question about
        // the price.
        if (this.checkOpen()) this.askSearch(price => this.meetOpponent(price));
    }

    private async meetOpponent(price: number): Promise<void> {
        // the question about the price may have stood open past the closing hour
        const found = this.checkOpen() && (await this.findOpponent());
        // A closed ladder makes this false without any search being sent, and a search that finds
        // nobody ends here too.
        if (found) await this.fight(found, price);
    }

    private askChallenge(rival: RankData): void {
        // A tap on one's own row does nothing. The rival's uid is turned into a number for the
        // strict comparison; without an account the other side is undefined, which no number
        // equals.
        if (Number(rival.uid) === StoreProxy.instance.cache.account?.uid) return;
        const price = this.season.searchPrice;
        // The nickname is another player's text, so it is escaped before it enters a text with
        // markup.
        PromptFrame.instance.create(Lang.load(SoloText.ASK_CHALLENGE, Ink.accent, escapeText(rival.nickname), price), () => {
            // Hours and means are checked only on confirmation, since both may change while the
            // prompt stands open. The price stays the one shown in the question.
            if (this.checkOpen() && canPay(price)) void this.fight(rival, price);
        });
    }

    private async fight(rankData: RankData, price: number): Promise<void> {
        const answer = await ask(this.lord, rankData.uid);
        // A failed request gives a falsy answer, which passes through to lordVO and ends the
        // method before the scene changes. The fourth of the rival's extras goes into reading the
        // lord.
        const lordVO = answer && readLord(answer[0], rankData.extras<SoloExtra>()[3]);
        if (!lordVO) return;
        // The count is handed over as a callback and not made here. It uses the price passed in,
        // not a fresh look at searchPrice, which may have moved on.
        await SceneManager.instance.enterBattle(Location.SOLO, { rankData, lordVO }, () => this.season.countFight(price));
    }

    override destroy(): void {
        // The chooser is made by this panel and is no part of its view, so it is destroyed here.
        this.choose.destroy();
        super.destroy();
    }
}
