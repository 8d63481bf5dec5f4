/** @jsxImportSource @uikit */
import { Card, ink, Popup, PrimaryButton, type } from '@theme';
import { component } from '@uikit';

/** Vouchers pay in place of money. */
export const CashVoucher = component(
  <Popup title="代金券" width={860}>
    <image src="ui://Icons/icon_voucher" width={220} height={220} />
    <Card name="voucher" width={420} height={84}>
      <text x={28} width={180} height={82} text="拥有" size={type.body} color={ink.soft} />
      <text name="Nums" x={208} width={184} height={82} text="0" size={type.heading} align="right" color={ink.dark} />
    </Card>
    <text
      name="lbContent"
      width={740}
      height={110}
      text="本次购买将使用 {nums=0} 张代金券"
      size={type.heading}
      align="center"
      color={ink.dark}
    />
    <PrimaryButton name="btnConfirm" text="使用代金券" width={440} />
  </Popup>,
);
