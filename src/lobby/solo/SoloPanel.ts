import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { escapeText } from "../../engine/markup";
import { SoloProxy } from "../../model/duel/SoloProxy";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { ask } from "../../net/ask";
import { Get_Player_Lord_Req } from "../../net/req/rank/Get_Player_Lord_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { DuelChoosePanel } from "../duel/DuelChoosePanel";
import { readLord } from "../duel/readLord";
import { canPay, pay } from "../fuben/checkEntry";
import { enterBattle, isEntering } from "../fuben/enterBattle";
import { ALadderPanel } from "../segment/ALadderPanel";
import { SoloUI } from "./SoloUI";

const BOARD = 8;
const BATTLE = 9;
const TEAM = 5;
const RANK_REWARDS = 300;

/** The ladder of the season: who leads it, and whom to fight next. */
export class SoloPanel extends ALadderPanel<SoloUI> {
    private readonly choose = new DuelChoosePanel();
    private readonly lord = new Get_Player_Lord_Req();

    constructor() {
        super(BOARD);
    }

    protected newUI(): SoloUI {
        return new SoloUI();
    }

    protected get season(): SoloProxy {
        return SoloProxy.instance;
    }

    protected get segment(): number {
        return SoloProxy.instance.segID;
    }

    protected get searchPrice(): number {
        return DefineData.SOLO_BUY_NEED.v;
    }

    override onPanel(event: PanelEvent): void {
        switch (event.nameType) {
            case "btnSearch":
                this.checkSearch();
                break;
            case "btnShowRank":
                void this.windows.open("RankRewardPanel", [RankProxy.instance.getList(RANK_REWARDS)]);
                break;
            case "btnShowSeg":
                void this.windows.open("SoloRewardPanel");
                break;
            case "selectTeam":
                this.choose.initilize(LordProxy.instance.vo.hero.sortList, TEAM, 259, this.setTeam, this);
                break;
            case "selectItem":
                this.askChallenge(event.data as RankData);
                break;
            default:
                super.onPanel(event);
        }
    }

    private setTeam(heroes: readonly HeroGameVO[]): void {
        LordProxy.instance.soloTeam = heroes.map(({ roleInfo }) => roleInfo.id);
        this._ui.refreshTeam();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    /** Says so when the ladder rests. */
    private checkOpen(): boolean {
        if (!SoloProxy.instance.isLockTime) return true;
        EffectManager.addPopLang(821);
        return false;
    }

    private checkSearch(): void {
        if (this.checkOpen() && !isEntering()) this.askSearch(price => this.meetOpponent(price));
    }

    private async meetOpponent(price: number): Promise<void> {
        const found = await this.searchOpponent(price);
        if (!found) return;
        this._ui.refresh();
        await this.fight(found);
    }

    private askChallenge(rival: RankData): void {
        if (Number(rival.uid) === StoreProxy.instance.cache.account?.uid) return;
        const price = DefineData.SOLO_BUY_NEED.v;
        PromptFrame.instance.create(Lang.load(820, "ffff00", escapeText(rival.getExtra(0)), price), () => {
            if (this.checkOpen() && canPay(price)) void this.fight(rival, price);
        });
    }

    /** The price of a challenge is paid when the other lord's heroes have come. */
    private async fight(rankData: RankData, price = 0): Promise<void> {
        const answer = await ask(this.lord, rankData.uid);
        if (!answer) return;
        await enterBattle(BATTLE, { rankData, lordVO: readLord(answer[0]) }, () => {
            if (price) pay(price);
            SoloProxy.instance.battleNum.add(1);
        });
    }

    override destroy(): void {
        this.choose.destroy();
        super.destroy();
    }
}
