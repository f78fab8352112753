import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { PromptFrame } from "../../core/ui/frames/PromptFrame";
import { escapeText } from "../../engine/markup";
import { WindowSet } from "../../home/WindowSet";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { ask } from "../../net/ask";
import { Get_Player_Lord_Req } from "../../net/req/rank/Get_Player_Lord_Req";
import { Rank_Get_Opponent_Req } from "../../net/req/rank/Rank_Get_Opponent_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { DuelChoosePanel } from "../duel/DuelChoosePanel";
import { readLord } from "../duel/readLord";
import { canPay, pay } from "../fuben/checkEntry";
import { enterBattle, isEntering } from "../fuben/enterBattle";
import { SoloUI } from "./SoloUI";

const BOARD = 8;
const BATTLE = 9;
const TEAM = 5;
const RANK_REWARDS = 300;

/** The ladder of the season: who leads it, and whom to fight next. */
export class SoloPanel extends BasePanel {
    private _ui!: SoloUI;
    private readonly windows = new WindowSet();
    private readonly choose = new DuelChoosePanel();
    private readonly search = new Rank_Get_Opponent_Req();
    private readonly lord = new Get_Player_Lord_Req();

    override layout(): void {
        super.layout();
        this._ui = new SoloUI();
        this._ui.label = "SoloUI";
        this.add(this._ui, Layers.frameLayer);
        EventManager.addListener(EventName.REFRESH_ASSET, this._ui.showMoney, this._ui);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this._ui.showMoney();
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        switch (nameType) {
            case "btnClose":
                void SceneManager.instance.create(SceneID.HOME);
                break;
            case "btnSearch":
                this.checkSearch();
                break;
            case "btnMoney":
                void this.windows.open("MallPanel", []);
                break;
            case "btnShowRank":
                void this.windows.open("RankRewardPanel", [RankProxy.instance.getList(RANK_REWARDS)]);
                break;
            case "btnGetSeg":
                this.takeReward();
                break;
            case "btnShowSeg":
                void this.windows.open("SoloRewardPanel");
                break;
            case "selectTeam":
                this.choose.initilize(LordProxy.instance.vo.hero.sortList, TEAM, 259, this.setTeam, this);
                break;
            case "selectItem":
                this.askChallenge(data as RankData);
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
        if (!this.checkOpen() || isEntering()) return;
        const price = DefineData.SOLO_BUY_NEED.v;
        if (SoloProxy.instance.searchStatus) void this.searchOpponent(0);
        else
            PromptFrame.instance.create(Lang.load(663, "ffff00", price), () => {
                if (canPay(price)) void this.searchOpponent(price);
            });
    }

    /** It counts, or costs, when somebody was found. */
    private async searchOpponent(price: number): Promise<void> {
        const found = await ask(this.search, BOARD, SoloProxy.instance.rankNum.v);
        if (!found) return;
        if (price) pay(price);
        else SoloProxy.instance.searchNum.add(1);
        this._ui.refresh();
        await this.fight(found[0]);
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

    private takeReward(): void {
        const { getseg, segID } = SoloProxy.instance;
        if (getseg.v) return;
        const segment = SoloProxy.instance.getInfo(segID);
        if (!segment) {
            EffectManager.addPopLang(673);
            return;
        }
        getseg.setv(1);
        RewardUtils.addMulti(segment.rewardArr, true);
        this._ui.refresh();
    }

    override destroy(): void {
        EventManager.removeListener(EventName.REFRESH_ASSET, this._ui.showMoney, this._ui);
        this.windows.destroy();
        this.choose.destroy();
        super.destroy();
    }
}
