/*
 * Shows up to five letters as rows beside the text and gifts of the selected one. refreshList
 * fills the rows from the start and selects the first, showNew only adds to them, and choose moves
 * the selection. All three rely on curItem, which is null exactly when the rows were last filled
 * from an empty box.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MailProxy } from "../../net/req/mail/MailProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { PhoneEmailItem } from "./PhoneEmailItem";

/**
 * Letters beyond this number stay in MailProxy until a row is free.
 */
const ROWS = 5;
const GIFTS = 5;

/** The first letters in the box, and the one that is read. */
export class PhoneEmailUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly groupNone: Box;
    declare readonly txtContent: Label;
    declare readonly btnGet: Button;
    declare readonly btnClose: Image;
    /** The selected letter. */
    curItem: PhoneEmailItem | null = null;
    private readonly items: PhoneEmailItem[];
    private readonly gifts: RewardGroup;

    constructor() {
        super("PHONE_EMAIL_UI");
        this.items = Array.from({ length: ROWS }, (_, i) => {
            const item = new PhoneEmailItem();
            // Rows are 76 apart, so they start at 95, 171, 247, 323 and 399.
            item.position.set(15, 95 + 76 * i);
            item.on("pointertap", () => this.choose(item));
            return this.addChild(item);
        });
        this.gifts = new RewardGroup(GIFTS, 0, 202, 90, 1, true, this.group);
        this.initBtnTouch([this.btnGet]);
        this.initDisplayTouch([this.btnClose]);
    }

    refreshList(): void {
        const mails = MailProxy.instance.list;
        for (const [i, item] of this.items.entries()) {
            // Marks are cleared on every row before the first is selected, so no old mark remains
            // beside the new one.
            item.isChoose = false;
            item.initData(mails[i] ?? null);
        }
        this.group.visible = mails.length > 0;
        this.groupNone.visible = !mails.length;
        this.curItem = mails.length ? this.items[0] : null;
        this.refresh();
    }

    /** New letters take free rows, so that the others stay in place. */
    showNew(): void {
        // Letters are compared by identity, so MailProxy must keep the same objects. With three
        // rows filled and three new letters, two go to the free rows and the third waits.
        const fresh = MailProxy.instance.list.filter(mail => !this.items.some(({ data }) => data === mail));
        // Without a selection the box was empty, so a full refresh is needed to show the group and
        // select a letter.
        if (!this.curItem) this.refreshList();
        else for (const item of this.items) if (!item.data && fresh.length) item.initData(fresh.shift()!);
    }

    refresh(): void {
        const mail = this.curItem?.data;
        // With an empty box the old text stays in place, hidden with its group by refreshList.
        if (!mail) return;
        this.curItem!.isChoose = true;
        this.txtContent.text = mail.info.content;
        this.gifts.show(mail.rewardArr);
    }

    private choose(item: PhoneEmailItem): void {
        if (item === this.curItem) return;
        // Empty rows are invisible and take no taps, so a tapped row implies that a selection
        // exists.
        this.curItem!.isChoose = false;
        this.curItem = item;
        this.refresh();
        SoundManager.audio.play("AUDIO_TAB");
    }
}
