/*
 * Base view for feeding. A subclass adds the foods and gives the highest level; this class keeps
 * the chosen food and draws level and experience. curItem and the isChoose marks must agree, so
 * both are changed together in choose. A panel asks checkFeed before it feeds, then calls
 * refreshExp to show the result.
 */
import { CommonText } from "../../config/CommonText";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ExpAddItem } from "./ExpAddItem";

interface Eater {
    readonly level: snum;
    readonly curExp: snum;
    readonly totalExp: number;
    readonly isMaxLevel: boolean;
    readonly isLordLevel: boolean;
}

/** Somebody's level, and the foods that raise it. */
export abstract class FeedUI<One extends Eater> extends LayoutEUI {
    declare readonly btnUse: Button;
    declare readonly btnOne: Button;
    declare readonly btnAll: Button;
    declare readonly txtLevel: Label;
    declare readonly txtExp: Label;
    declare readonly imgExp: Image;
    curItem: ExpAddItem | null = null;
    protected vo!: One;
    private readonly items: ExpAddItem[] = [];

    /** The highest level at the current stars. */
    protected abstract get maxLevel(): number;

    protected addFood(good: GoodInforVO, x: number, y: number): void {
        const item = new ExpAddItem(good);
        item.position.set(x, y);
        item.on("pointertap", () => {
            // A tap on the food already chosen changes nothing and so makes no sound.
            if (item.isChoose) return;
            this.choose(item);
            SoundManager.audio.play("AUDIO_TAB");
        });
        this.items.push(this.addChild(item));
    }

    initilize(eater: One): void {
        // Set first, since refreshExp reads it and a subclass's maxLevel may too.
        this.vo = eater;
        for (const item of this.items) item.refresh();
        // Chooses the first food in stock: with amounts 0, 3 and 5 that is the second. With none
        // in stock, curItem becomes null.
        this.choose(this.items.find(({ amount }) => amount > 0) ?? null);
        this.refreshExp();
    }

    refreshExp(): void {
        const { level, curExp, totalExp, isMaxLevel } = this.vo;
        this.txtLevel.text = `${level.v}/${this.maxLevel}`;
        this.txtExp.text = isMaxLevel ? "---" : `${curExp.v}/${totalExp}`;
        // Experience of 30 out of 120 fills a quarter of the bar, and a surplus stops at 1. At the
        // highest level the bar is empty and totalExp is not used.
        this.imgExp.scale.x = isMaxLevel ? 0 : Math.min(1, curExp.v / totalExp);
        this.curItem?.refresh();
    }

    private choose(item: ExpAddItem | null): void {
        // The old mark goes before the new one is set, so at most one food is marked.
        if (this.curItem) this.curItem.isChoose = false;
        this.curItem = item;
        if (item) item.isChoose = true;
    }

    /** False when nothing can be fed now, after a message that says why. */
    checkFeed(full: TextID, lordReached: TextID): boolean {
        // The amount is tested as well, because the chosen food can be used up while it stays
        // chosen.
        const hasFood = this.curItem && this.curItem.amount > 0;
        if (!hasFood) EffectManager.addPopLang(CommonText.CHOOSE_ITEM);
        // tellLimit is reached only when there is food, so one refusal shows one message.
        return !!hasFood && !this.tellLimit(full, lordReached);
    }

    /** True when the eater can rise no further, after a message that says why. */
    tellLimit(full: TextID, lordReached: TextID): boolean {
        const { isMaxLevel, isLordLevel } = this.vo;
        // When both limits hold, the message about the highest level wins.
        if (isMaxLevel || isLordLevel) EffectManager.addPopLang(isMaxLevel ? full : lordReached);
        return isMaxLevel || isLordLevel;
    }
}
