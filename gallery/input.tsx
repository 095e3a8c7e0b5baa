/*
 * Shows text fields, search fields and one-time code inputs in their main states: empty, filled,
 * faulty, busy and multiline. Most inputs are controlled by the page's state, while a few have a
 * fixed value so that their look cannot change. Some fields share one setter, so typing in one of
 * them can alter another.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';

import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { OtpInput } from '@/design/components/input/OtpInput';
import { SearchField } from '@/design/components/input/SearchField';
import { TextField } from '@/design/components/input/TextField';

/**
 * Long enough to push a field's label onto a second line.
 */
const LONG = 'برچسبی دو برابر بلندتر از آنچه معمولاً بالای یک کادر نوشته می‌شود و به خط دوم می‌رسد';

export default function InputPage() {
  const [name, setName] = useState('');
  const [mobile, setMobile] = useState('');
  // Starts filled so that the error stands beside a real value. The error text is constant and
  // nothing compares the amount with a balance, so it stays whatever is typed.
  const [amount, setAmount] = useState('12500000');
  const [note, setNote] = useState('');
  // The first two search fields show this value, and all three write to it. The third keeps an
  // empty value of its own, so text typed there turns up in the other two.
  const [query, setQuery] = useState('پسته');
  // Shown by the five-digit input only. The six-digit one is fixed at "12" to keep its error
  // state, yet it also reports changes here.
  const [code, setCode] = useState('');
  // Written only through onComplete, so it keeps the last completed code while code is being
  // edited again. While it is empty, the && in the card's subtitle yields the empty string; after
  // 12345 the subtitle ends in that code.
  const [completed, setCompleted] = useState('');

  return (
    <Screen>
      <Card title="کادر متن">
        <TextField
          label="نام طرف حساب"
          placeholder="نام و نام خانوادگی"
          value={name}
          onChangeText={setName}
          testID="input-name"
        />
        <TextField
          label="شمارهٔ همراه"
          placeholder="۰۹۱۲۳۴۵۶۷۸۹"
          value={mobile}
          onChangeText={setMobile}
          keyboardType="phone-pad"
          ltr
          leading={<MaterialCommunityIcons name="cellphone" size={20} />}
          testID="input-mobile"
        />
        <TextField
          label={LONG}
          value={amount}
          onChangeText={setAmount}
          ltr
          error="مبلغ از ماندهٔ حساب بیشتر است؛ مبلغ کمتری بنویسید یا حساب دیگری انتخاب کنید."
          trailing={<MaterialCommunityIcons name="eye-outline" size={20} />}
          testID="input-amount"
        />
        <TextField label="فقط کادر قرمز" value="" error="نادرست" hideErrorText testID="input-marked" />
        <TextField
          label="توضیحات"
          placeholder="هر چه لازم است"
          value={note}
          onChangeText={setNote}
          multiline
          numberOfLines={3}
          testID="input-note"
        />
      </Card>
      <Card title="جستجو">
        <SearchField value={query} onChangeText={setQuery} placeholder="جستجوی کالا" testID="search-goods" />
        <SearchField value={query} onChangeText={setQuery} busy testID="search-busy" />
        <SearchField
          value=""
          onChangeText={setQuery}
          placeholder="نام کالا، کد کالا، بارکد، برند یا نام تامین‌کننده"
          testID="search-empty"
        />
      </Card>
      <Card title="رمز یک‌بارمصرف" subtitle={completed && `کامل شد: ${completed}`}>
        <OtpInput
          length={5}
          value={code}
          onChange={setCode}
          onComplete={setCompleted}
          label="کد پیامک‌شده"
          testID="input-otp"
        />
        <OtpInput length={6} value="12" onChange={setCode} error="کد درست نیست." testID="input-otp-error" />
      </Card>
    </Screen>
  );
}
