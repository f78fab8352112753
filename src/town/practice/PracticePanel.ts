/*
 * Runs the practice ground: it sends heroes to places and back, raises the level of the ground and
 * exchanges the levels of two heroes. Taps arrive in onPanel, and the tapped cell is remembered in
 * expItem or swapItem until the chooser or the prompt answers. The rules and payments are left to
 * the functions of the model, whose refusal ends an action without effects. Only heroes who are
 * not practising are offered for either use.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { NeedVO } from "../../model/good/NeedVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { PracticeProxy } from "../../model/town/PracticeProxy";
import { canSwap, enlargeGround, fillPlace, swapLevels, swapPrice } from "../../model/town/practise";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ANpcPage } from "../street/ANpcPage";
import { HeroChoosePanel } from "./HeroChoosePanel";
import type { PracticeExpItem } from "./PracticeExpItem";
import type { PracticeSwapItem } from "./PracticeSwapItem";
import { PracticeText } from "./PracticeText";
import { PracticeUI } from "./PracticeUI";

/** The practice ground: heroes learn by themselves, and two may change their levels. */
export class PracticePanel extends ANpcPage<PracticeUI> implements IRender {
    protected override readonly view = PracticeUI;
    /**
     * One chooser serves both places and exchange; the callback it is given makes the difference.
     */
    private readonly choose = new HeroChoosePanel();
    /**
     * The last price worked out by showLevelNeed. It is 0 until two heroes have been chosen, and
     * handleSwap checks it before it asks.
     */
    private need = new NeedVO(Good.INGOT, 0);
    private swapItem!: PracticeSwapItem;
    private expItem!: PracticeExpItem;

    override layout(): void {
        super.layout();
        this.listen(EventName.REFREASH_PRACTICE, this.refreshPractice);
        this.animate("always");
    }

    override show(): void {
        super.show();
        // An exchange prepared at an earlier visit is dropped, as its heroes may have changed
        // since.
        this._ui.resetSwap();
        this._ui.refreshExp();
    }

    update(): void {
        // The animation is asked for as "always", so a closed page has to be skipped here.
        if (this.isOpen) for (const item of this._ui.expArr) item.update();
    }

    refreshPractice(): void {
        if (this.isOpen) this._ui.refreshExp();
    }

    /**
     * The names selectSwap and selectExp come from PracticeUI, which sends the tapped cell as
     * data; the casts rely on that.
     */
    override onPanel({ nameType, data }: PanelEvent<PracticeUI>): void {
        if (nameType === "btnSwap") this.handleSwap();
        else if (nameType === "btnLevel") this.handleLevel();
        else if (nameType === "selectSwap") this.selectSwap(data as PracticeSwapItem);
        else if (nameType === "selectExp") this.selectExp(data as PracticeExpItem);
    }

    /**
     * A locked place ignores the tap. An occupied one asks whether its hero should rest, and an
     * empty one opens the chooser.
     */
    selectExp(item: PracticeExpItem): void {
        const { isOpen, hasHero, heroVO } = item.data;
        if (!isOpen) return;
        this.expItem = item;
        if (hasHero)
            PromptFrame.instance.create(Lang.load(PracticeText.ASK_REST, Ink.accent, heroVO?.roleInfo.name ?? ""), this.expRemove, this);
        else {
            // Heroes at their highest level or at the lord's are left out.
            const heroes = idleHeroes().filter(hero => !hero.isMaxLevel && !hero.isLordLevel);
            this.choose.initilize(heroes, this.expChooseBack, this);
        }
    }

    expChooseBack(hero: HeroGameVO): void {
        fillPlace(this.expItem.data, hero);
        this.expItem.refresh();
        // His pace is that of his level, which he may not change while he practises.
        if (this.swapHeroes.includes(hero)) this._ui.resetSwap();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    expRemove(): void {
        fillPlace(this.expItem.data, null);
        this.expItem.refresh();
        SoundManager.audio.play("AUDIO_CANCEL");
    }

    /**
     * A refusal by enlargeGround leaves the page as it is. Otherwise the places, title and price
     * are all redrawn, since a new level can change them.
     */
    handleLevel(): void {
        if (!enlargeGround()) return;
        this._ui.refreshExp();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    /**
     * A tap on a filled cell empties it and switches the exchange off, as one hero is missing. A
     * tap on an empty cell opens the chooser.
     */
    selectSwap(item: PracticeSwapItem): void {
        if (item.vo) {
            item.initData(null);
            this._ui.setSwapEnabled(false);
            SoundManager.audio.play("AUDIO_CANCEL");
            return;
        }
        this.swapItem = item;
        // The other cell decides who is offered: if it holds a hero of level 30, no hero of level
        // 30 appears. This also keeps the same hero from being chosen twice. With both cells empty
        // the level to avoid is 0.
        this.choose.initilize(this.get_diff_level(this._ui.exist_swap_vo?.level.v ?? 0), this.swapChooseBack, this);
    }

    get_diff_level(level: number): HeroGameVO[] {
        return idleHeroes().filter(hero => hero.level.v !== level);
    }

    swapChooseBack(hero: HeroGameVO): void {
        this.swapItem.initData(hero);
        // The cell is filled first, so that is_swap_full counts this hero too.
        this._ui.setSwapEnabled(this._ui.is_swap_full);
        // The price needs both heroes, so it is not worked out while one cell is empty.
        if (this._ui.is_swap_full) this.showLevelNeed(true);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    /** The price of the exchange, updated when the heroes change. */
    showLevelNeed(count: boolean): void {
        // With count false the price stays, and only its text and colour are set again, as after a
        // payment.
        if (count) this.need = swapPrice(this.swapHeroes[0], this.swapHeroes[1]);
        this._ui.txtMoney.text = String(this.need.amount);
        this._ui.txtMoney.textColor = this.need.isLack ? Ink.lack : Ink.good;
    }

    /**
     * A lack of money is dealt with before the question, and so is a pair that may not be
     * exchanged.
     */
    handleSwap(): void {
        if (NeedUtils.isLack([this.need])) return;
        const [one, other] = this.swapHeroes;
        if (canSwap(one, other)) PromptFrame.instance.create(Lang.load(PracticeText.ASK_SWAP_LEVELS), this.confirmSwap, this);
        else EffectManager.addPopLang(PracticeText.NO_SWAP);
    }

    confirmSwap(): void {
        // The exchange is tried again on its own terms once the player agrees; if it fails,
        // nothing is redrawn.
        if (!swapLevels(this.swapHeroes[0], this.swapHeroes[1])) return;
        this.showLevelNeed(false);
        // The cells keep their heroes, whose levels are now different, so a refresh is enough.
        for (const cell of this._ui.swapArr) cell.refresh();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private get swapHeroes(): HeroGameVO[] {
        // The assertion hides a null for an empty cell. Callers that use the heroes themselves
        // need both cells filled; a search with includes works either way.
        return this._ui.swapArr.map(({ vo }) => vo!);
    }

    override destroy(): void {
        super.destroy();
        this.choose.destroy();
    }
}

/**
 * Built afresh at each call, so a hero sent to a place or called back is counted correctly the
 * next time.
 */
const idleHeroes = (): HeroGameVO[] => LordProxy.instance.vo.hero.list.filter(hero => !PracticeProxy.instance.hasHero(hero.roleInfo.id));
