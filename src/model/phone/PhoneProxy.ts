import { App } from "../../config/ids/App";
import type { PhoneInforVO } from "../../config/town/PhoneInforVO";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { PhoneDialVO } from "./PhoneDialVO";
import { PhoneMailVO } from "./PhoneMailVO";
import { PhoneSevenVO } from "./PhoneSevenVO";
import { PhoneSheepVO } from "./PhoneSheepVO";
import { PhoneSignVO } from "./PhoneSignVO";
import { PhoneVO } from "./PhoneVO";

/** A function, as some of these classes import this file and are still undefined while it loads (circular import). */
const apps = () =>
    ({
        [App.GIFT_CODES]: PhoneVO,
        [App.SIGN]: PhoneSignVO,
        [App.SEVEN_DAYS]: PhoneSevenVO,
        [App.MAIL]: PhoneMailVO,
        [App.DIAL]: PhoneDialVO,
        [App.GOODS]: PhoneVO,
        [App.SHEEP]: PhoneSheepVO,
        [App.ENEMIES]: PhoneVO,
    }) satisfies Record<App, new (info: PhoneInforVO) => PhoneVO>;

type Apps = ReturnType<typeof apps>;

/** The apps of the phone. */
export class PhoneProxy implements Holder {
    static get instance(): PhoneProxy {
        return single(PhoneProxy);
    }

    list: PhoneVO[] = [];

    constructor() {
        once(PhoneProxy);
    }

    set configs(rows: PhoneInforVO[]) {
        const classes = apps();
        this.list = rows.map(row => new classes[row.id as App](row));
    }

    startNew(): void {
        for (const app of this.list) app.startNew();
    }

    set loadData(section: Record<string, unknown> | null | undefined) {
        this.startNew();
        for (const app of this.list) {
            const value = section?.[app.baseInfo.label];
            if (value) app.loadData = value;
        }
    }

    /** By the labels of the apps. Also before the phone opens, as the gifts of the first week count from the first day on. */
    get saveData(): Record<string, unknown> {
        return Object.fromEntries(this.list.filter(app => app.baseInfo.needSave).map(app => [app.baseInfo.label, app.saveData]));
    }

    dailyRefresh(): void {
        for (const app of this.list) app.dailyRefresh();
    }

    getVO<ID extends keyof Apps>(id: ID): InstanceType<Apps[ID]>;
    getVO(id: App): PhoneVO | null;
    getVO(id: App): PhoneVO | null {
        return this.list.find(app => app.baseInfo.id === id) ?? null;
    }

    get curlist(): PhoneVO[] {
        return this.list.filter(app => app.visible);
    }
}
