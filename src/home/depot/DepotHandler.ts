/*
 * Carries out the actions of the bag on the stack selected in its view. Actions that use up part
 * of a stack let the model change it first and then call confirmReduce, which clears or redraws
 * the selection. Choices of an amount, a hero or many goods go through panels that are kept for
 * reuse. A stack must be selected when an action reads cur, and the refill of the list clears that
 * selection, so values needed later are read before it.
 */
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import type { EquipVO } from "../../model/equip/EquipVO";
import type { GoodVO } from "../../model/good/GoodVO";
import { employ, openBoxes, openPacks, resolveEquips, resolveTokens, sell, unpackGrail } from "../../model/good/useGood";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { vassalNews } from "../../model/hero/vassalNews";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { TipManager } from "../../ui/tips/TipManager";
import { DepotAmountPanel } from "./DepotAmountPanel";
import { DepotOneHeroPanel } from "./DepotOneHeroPanel";
import type { DepotPanel } from "./DepotPanel";
import { DepotText } from "./DepotText";
import { EquipResolvePanel } from "./EquipResolvePanel";
import { TokenResolvePanel } from "./TokenResolvePanel";

/** What the lord does with the selected stack of his depot. */
export class DepotHandler {
    private readonly amount = new DepotAmountPanel();
    private oneHero: DepotOneHeroPanel | null = null;
    private tokenResolve: TokenResolvePanel | null = null;
    private equipResolve: EquipResolvePanel | null = null;

    /** By the function type of the good. */
    private readonly uses: Record<number, () => void> = {
        1: () => this.chooseHero(),
        2: () => TipManager.instance.show("IMAGE", `GOOD_IMAGE_${this.cur.baseInfo.id}_png`),
        3: () => this.openReward(),
        4: () => void this.openBox(),
        5: () => void this.gainGrail(),
    };

    constructor(private readonly panel: DepotPanel) {}

    /**
     * Looked up afresh at each call. It is null once removeCur or updateTab of the view has run,
     * so it must not be read after a refill.
     */
    private get cur(): GoodVO {
        return this.panel.UI.curVO!;
    }

    handleUse(): void {
        this.uses[this.cur.baseInfo.funcType]?.();
    }

    private chooseHero(): void {
        // Made on the first use and kept. The panel calls confirmReduce without arguments, so the
        // list is refilled once a hero was chosen.
        this.oneHero ??= new DepotOneHeroPanel(this.confirmReduce, this);
        this.oneHero.initilize(this.cur);
    }

    private openReward(): void {
        const level = this.cur.baseInfo.openLevel;
        // A lord below openLevel only gets a message and the pack stays closed; with an openLevel
        // of 10, level 9 is refused and level 10 opens it.
        if (LordProxy.instance.vo.level.v < level) {
            ConfirmFrame.instance.create(Lang.load(DepotText.USE_LEVEL, Ink.accent, level));
            return;
        }
        // The packs are opened before confirmReduce, as the refill there clears the selection and
        // cur would be null.
        RewardGetFrame.instance.create(openPacks(this.cur));
        this.confirmReduce();
    }

    /** Saves before showing the contents, so that reloading the page cannot change them. */
    private async openBox(): Promise<void> {
        const rewards = openBoxes(this.cur);
        // The list is not refilled yet: that would show the bag's new contents while the save is
        // still running. The refill follows below, after the rewards are shown.
        this.confirmReduce(false);
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        // This also clears the selection, so the details of the box close here even if some boxes
        // are left.
        this.panel.UI.updateTab();
        this.panel.UI.updateEquip();
    }

    /** Saves before it can be looked at, so that reloading the page cannot change its attributes. */
    private async gainGrail(): Promise<void> {
        const { name } = row("grail", this.cur.baseInfo.grailID);
        // When unpacking gives false there is just a message: nothing is saved and the bag is not
        // redrawn.
        if (!unpackGrail(this.cur)) {
            EffectManager.addPopText(Lang.load(DepotText.GRAIL_OWNED, Ink.accent, name));
            return;
        }
        this.confirmReduce();
        // The effects below wait for the save. The name was read above, since confirmReduce has
        // cleared the selection by now.
        await StoreProxy.instance.saveAwait();
        EffectManager.addScreenColor(Ink.plain, 500);
        ConfirmFrame.instance.create(Lang.load(DepotText.GRAIL_RECEIVED, Ink.good, name), null, null, false, "AUDIO_LEVELUP");
    }

    handleSell(): void {
        this.amount.initilize(
            Lang.load(DepotText.SELL),
            this.cur,
            count => {
                const gold = sell(this.cur, count);
                this.confirmReduce();
                EffectManager.addRewardText(Good.GOLD, gold, 1, "AUDIO_ADD_GOLD");
            },
            this,
        );
    }

    resolveTokenOne(): void {
        this.amount.initilize(
            Lang.load(DepotText.RESOLVE),
            this.cur,
            count => {
                // The model takes a list of stacks; here it has one entry. As with a sale, cur is
                // read before confirmReduce clears it.
                resolveTokens([{ good: this.cur, count }]);
                this.confirmReduce();
            },
            this,
        );
    }

    resolveTokenAll(): void {
        this.tokenResolve ??= new TokenResolvePanel(this.panel);
        this.tokenResolve.show();
    }

    resolveEquipOne(): void {
        // A piece goes as a whole, so no amount is asked. The cast counts on the caller:
        // DepotPanel comes here when a tab other than that of the tokens is open.
        resolveEquips([this.cur as EquipVO]);
        // Stands in for confirmReduce: it lists the pieces that remain and drops the selection, so
        // the resolved piece cannot stay on show.
        this.panel.UI.updateTab();
        this.panel.UI.updateEquip();
    }

    resolveEquipAll(): void {
        this.equipResolve ??= new EquipResolvePanel(this.panel);
        this.equipResolve.show();
    }

    handleEmploy(): void {
        const { baseInfo, amount } = this.cur;
        const hero = HeroProxy.instance.getInfoByToken(baseInfo.id);
        // A good that is no hero's token ends here without a message.
        if (!hero) return;
        // The first fault found is the one shown: a hero who already serves is reported even if
        // the tokens are too few. With 20 needed, 19 are refused and 20 are enough.
        const fault = HeroProxy.instance.isExist(hero.id)
            ? DepotText.HERO_SERVES
            : amount.v < hero.token.amount
              ? DepotText.TOO_FEW_TOKENS
              : null;
        if (fault) EffectManager.addPopLang(fault);
        else this.employ(hero);
    }

    /** Hires the hero before the dialogue starts, as that can be interrupted. */
    private employ(hero: HeroInforVO): void {
        // This calls the imported function, not the method of the same name. If it gives false,
        // there is no dialogue, dot event or sound.
        if (!employ(hero)) return;
        const { dialogIcon, name } = row("role", hero.id);
        // The dialogue gets one string with "&" between icon, name, the number 1 and a random
        // line. The callback only redraws the bag and announces the hero, so the hiring does not
        // depend on it.
        DialogFrame.instance.createOne([dialogIcon, name, 1, ArrayUtils.randomOne(Lang.DIALOG_EMPLOY)].join("&"), () => {
            this.confirmReduce();
            EffectManager.addPopText(Lang.load(DepotText.HERO_JOINS, Ink.good, name) + vassalNews([hero.id]), "AUDIO_LEVELUP");
            EffectManager.addScreenColor(Ink.plain, 500);
        });
        // Sent at once and not from the callback, so the dots follow the hiring even if the
        // dialogue is cut short.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        SoundManager.audio.play("AUDIO_STAR");
    }

    /** Shows what is left after a part of the selected stack was used. */
    confirmReduce(refill = true): void {
        // Kept in a local, because the calls below clear curVO while the last line still needs the
        // good.
        const good = this.cur;
        const { UI } = this.panel;
        // Of 5 boxes, using 5 leaves 0 and the stack is removed; using 3 leaves 2 and its details
        // are drawn again.
        if (good.amount.v <= 0) UI.removeCur();
        else UI.showGood(good);
        // The refill ends with nothing selected, so cur is null for the caller afterwards.
        if (refill) UI.updateTab();
        if (good.canOpen) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    destroy(): void {
        // The panels that are made on demand may still be null, hence the optional call.
        for (const panel of [this.amount, this.oneHero, this.tokenResolve, this.equipResolve]) panel?.destroy();
    }
}
