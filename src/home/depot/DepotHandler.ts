import { ConfigGame } from "../../config/ConfigGame";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { EquipVO } from "../../model/equip/EquipVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { GoodVO } from "../../model/good/GoodVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { HeroProxy } from "../../model/hero/HeroProxy";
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
        5: () => this.gainGrail(),
    };

    constructor(private readonly panel: DepotPanel) {}

    private get cur(): GoodVO {
        return this.panel.UI.curVO!;
    }

    handleUse(): void {
        this.uses[this.cur.baseInfo.funcType]?.();
    }

    private chooseHero(): void {
        this.oneHero ??= new DepotOneHeroPanel(this.confirmReduce, this);
        this.oneHero.initilize(ArrayUtils.snumToNumArr(this.cur.baseInfo.argList ?? []));
    }

    private openReward(): void {
        const { baseInfo, amount } = this.cur;
        const level = baseInfo.getArg(0);
        if (LordProxy.instance.vo.level.v < level) {
            ConfirmFrame.instance.create(Lang.load(DepotText.USE_LEVEL, Ink.accent, level));
            return;
        }
        const rewards: RewardVO[] = [];
        const one = ConfigGame.instance.getReward(baseInfo.getArg(1)) ?? [];
        const held = amount.v;
        for (let i = 0; i < held; i++) RewardUtils.concatList(one, rewards);
        RewardUtils.addMulti(rewards, true);
        this.confirmReduce(held);
    }

    /** What comes out is saved before it is seen. */
    private async openBox(): Promise<void> {
        const { baseInfo, amount } = this.cur;
        const rewards: RewardVO[] = [];
        const drop = row("drop", baseInfo.getArg(0));
        for (let i = 0; i < amount.v; i++) RewardUtils.concatList(drop.countReward(), rewards);
        this.confirmReduce(amount.v, false);
        RewardUtils.addMulti(rewards, false);
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        this.panel.UI.updateTab();
        this.panel.UI.updateEquip();
    }

    private gainGrail(): void {
        const id = this.cur.baseInfo.getArg(0);
        const { name } = row("grail", id);
        if (GrailProxy.instance.isExist(id)) {
            EffectManager.addPopText(Lang.load(DepotText.GRAIL_OWNED, Ink.accent, name));
            return;
        }
        GrailProxy.instance.addNew(id);
        this.confirmReduce(1);
        EffectManager.addScreenColor(Ink.plain, 500);
        ConfirmFrame.instance.create(Lang.load(DepotText.GRAIL_RECEIVED, Ink.good, name), null, null, false, "AUDIO_LEVELUP");
    }

    handleSell(): void {
        const { baseInfo } = this.cur;
        this.amount.initilize(
            Lang.load(DepotText.SELL),
            this.cur,
            count => {
                const gold = baseInfo.sellValue * count;
                GoodProxy.instance.addItem(Good.GOLD, gold, true);
                this.confirmReduce(count);
                EffectManager.addRewardText(Good.GOLD, gold, 1, "AUDIO_ADD_GOLD");
            },
            this,
        );
    }

    resolveTokenOne(): void {
        const { baseInfo } = this.cur;
        this.amount.initilize(
            Lang.load(DepotText.RESOLVE),
            this.cur,
            count => {
                RewardUtils.addMulti([new RewardVO(Good.HERO_SOUL, (baseInfo.quality - 2) * count)], true);
                this.confirmReduce(count);
            },
            this,
        );
    }

    resolveTokenAll(): void {
        this.tokenResolve ??= new TokenResolvePanel(this.panel);
        this.tokenResolve.show();
    }

    resolveEquipOne(): void {
        const piece = this.cur as EquipVO;
        ArrayUtils.remove(piece, EquipProxy.instance.list);
        RewardUtils.addMulti([new RewardVO(Good.SCRAP, piece.quality)], true);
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
        if (!hero) return;
        const fault = HeroProxy.instance.isExist(hero.id)
            ? DepotText.HERO_SERVES
            : amount.v < hero.token.amount
              ? DepotText.TOO_FEW_TOKENS
              : null;
        if (fault) EffectManager.addPopLang(fault);
        else this.employ(hero);
    }

    /** He comes at once; his tokens go when he has spoken. */
    private employ(hero: HeroInforVO): void {
        HeroProxy.instance.addEmploy(hero.id);
        const { dialogIcon, name } = row("role", hero.id);
        DialogFrame.instance.createOne([dialogIcon, name, 1, ArrayUtils.randomOne(Lang.DIALOG_EMPLOY)].join("&"), () => {
            this.confirmReduce(hero.token.amount);
            EffectManager.addPopText(Lang.load(DepotText.HERO_JOINS, Ink.good, name), "AUDIO_LEVELUP");
            EffectManager.addScreenColor(Ink.plain, 500);
        });
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        SoundManager.audio.play("AUDIO_STAR");
    }

    /** Takes an amount from the selected stack. */
    confirmReduce(count = 1, refill = true): void {
        const good = this.cur;
        GoodProxy.instance.useItem(good.baseInfo.id, Math.max(1, Math.min(count, good.amount.v)), false);
        const { UI } = this.panel;
        if (good.amount.v <= 0) UI.removeCur();
        else UI.showGood(good);
        if (refill) UI.updateTab();
        if (good.canOpen) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    destroy(): void {
        for (const panel of [this.amount, this.oneHero, this.tokenResolve, this.equipResolve]) panel?.destroy();
    }
}
