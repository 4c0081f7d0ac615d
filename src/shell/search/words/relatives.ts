/** Nobody looks up what those are called. */
export const NEAREST =
  '爸爸、妈妈、老婆、老公、妻子、丈夫、媳妇、爱人、太太、儿子、女儿、哥哥、弟弟、姐姐、妹妹'.split(
    '、',
  );

/** All others by whom people name somebody. */
export const RELATIVES =
  '爷爷、奶奶、祖父、祖母、外公、外婆、外祖父、外祖母、姥爷、姥姥、太爷爷、太奶奶、伯父、伯伯、伯母、大伯、叔叔、婶婶、婶子、伯公、叔公、舅舅、大舅、小舅、舅妈、舅母、舅公、舅婆、舅爷、舅奶奶、姑姑、大姑、小姑、姑公、姑妈、姑父、姑丈、姑婆、姑奶奶、姨妈、小姨、大姨、姨父、姨丈、姨公、姨婆、姨奶奶、堂叔、堂姑、堂舅、堂哥、堂嫂、堂姐、堂姐夫、堂弟、堂妹、表哥、表嫂、表姐、表姐夫、表弟、表妹、表妹夫、表叔、表舅、表姑、表姨、嫂子、嫂嫂、弟妹、弟媳、姐夫、妹夫、岳父、岳母、公公、婆婆、丈人、丈母娘、小姑子、大姑子、小叔子、大伯子、小舅子、大舅子、小姨子、大姨子、连襟、妯娌、亲家、亲家公、亲家母、女婿、儿媳、儿媳妇、侄子、侄女、侄媳妇、堂侄、表侄、外甥、外甥女、孙子、孙媳妇、孙女、孙女婿、外孙、外孙女'.split(
    '、',
  );

export const NEAREST_IN_ENGLISH =
  'mother、mom、mum、father、dad、parent、brother、sister、wife、husband、son、daughter、baby、kid'.split(
    '、',
  );

/** They are looked up, too: Chinese has titles for each of them. */
export const RELATIVES_IN_ENGLISH =
  'uncle、aunt、cousin、nephew、niece、grandma、grandmother、grandpa、grandfather、in law、mother in law、father in law'.split(
    '、',
  );
