import type { PhoneInforVO } from "../../config/town/PhoneInforVO";

/** An app of the phone; subclasses add saved state. */
export class PhoneVO {
    constructor(readonly baseInfo: PhoneInforVO) {}

    get visible(): boolean {
        return true;
    }

    get hasDot(): boolean {
        return false;
    }

    startNew(): void {}

    set loadData(_value: unknown) {}

    get saveData(): unknown {
        return null;
    }

    dailyRefresh(): void {}
}
