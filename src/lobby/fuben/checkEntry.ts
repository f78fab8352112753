import { CommonText } from "../../config/CommonText";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { FubenText } from "./FubenText";

/** False when the player has too little, after a message. */
export function canPay(price: number): boolean {
    if (GoodProxy.instance.getNum(Good.INGOT) >= price) return true;
    EffectManager.addLackText(Good.INGOT);
    return false;
}

/** Calls `enter` if an entry is left; asks first if it costs something. */
export function checkEntry(dungeon: FubenNumVO, enter: () => void): void {
    const price = dungeon.enterPrice;
    if (dungeon.leftEnterNum <= 0) EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
    else if (dungeon.isFree) enter();
    else if (canPay(price)) PromptFrame.instance.create(Lang.load(FubenText.ASK_PAY_ENTRY, Ink.accent, price), enter);
}

/** How many entries are left, and what the next one costs. */
export function showEntry(dungeon: FubenNumVO, btnEnter: Button, txtNeed: Label): void {
    btnEnter.text = dungeon.status + Lang.load(CommonText.ENTER);
    FilterUtils.gray(btnEnter, dungeon.leftEnterNum <= 0);
    if (dungeon.isFree) {
        txtNeed.text = Lang.load(CommonText.FREE);
        txtNeed.textColor = Ink.good;
    } else showPrice(txtNeed, dungeon.enterPrice);
}

/** Shows a price, in orange when the player has too little. */
export function showPrice(label: Label, price: number, text = `×${price}`): void {
    label.text = text;
    label.textColor = GoodProxy.instance.getNum(Good.INGOT) >= price ? Ink.good : Ink.lack;
}
