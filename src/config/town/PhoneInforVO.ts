import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";

export interface PhoneInforVORow extends BaseInforVORow {
    name?: string;
    /** Key of the app's state in the save, never to be changed; blank = nothing to save. */
    label?: string;
    /**
     * Sign-in (2): reward ids of the months 1 & ... & 12 for each day, then ";" and the same for many days.
     * Seven-day gift (3): one reward id.
     */
    func_arg?: string;
}

/** An app of the phone. */
export class PhoneInforVO extends BaseInforVO {
    readonly name: string;
    readonly label: string;
    readonly funcArg: string;

    constructor(row: PhoneInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.label = row.label ?? "";
        this.funcArg = row.func_arg ?? "";
    }

    get needSave(): boolean {
        return this.label !== "";
    }
}
