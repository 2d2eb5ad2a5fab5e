/**
 * How to form the sounds of English, told to Vietnamese pupils. One sound a line: its number, as the
 * scoring service writes it, as school books write it, the guide. Names of letters have none.
 */
const TABLE = `
1|i|ɪ|Gần như âm i trong tiếng Việt nhưng rất ngắn, bật ra thật nhanh; môi hơi mở sang hai bên
2|æ|æ|Âm nằm giữa a và e; miệng mở rộng, môi kéo sang hai bên, lưỡi hạ thật thấp
3|u|u:|Âm u kéo dài; môi tròn và chu ra trước, phần sau của lưỡi nâng cao
4|ɑ|ɑ:|Âm a kéo dài; miệng mở rộng, lưỡi hạ thấp và lùi về sau
5|ɔ|ɔ:|Âm o kéo dài; môi tròn, lưỡi lùi về sau
6|ɝ|ɜ:|Âm ơ nhưng cong lưỡi, môi hơi mở rộng, lưỡi cong chạm vào vòm miệng khi kết thúc
7|ɪ|ɪ|Gần như âm i trong tiếng Việt nhưng rất ngắn, bật ra thật nhanh; môi hơi mở sang hai bên
8|ɛ|e|Như âm e trong tiếng Việt nhưng ngắn hơn; môi hơi mở sang hai bên
9|ʊ|ʊ|Âm u rất ngắn, gần với ư; môi hơi tròn và thả lỏng, đẩy hơi ra thật nhanh
10|ʌ|ʌ|Âm nằm giữa ă và ơ, bật ra thật ngắn; miệng mở vừa, lưỡi thả lỏng
11|ɚ|ə|Âm ơ ngắn và nhẹ, cuối âm cong đầu lưỡi lên
12|ir|ɪə|Bắt đầu bằng /ɪ/ rồi lướt sang ơ, cuối âm cong đầu lưỡi lên
13|ɛr|eə|Bắt đầu bằng /e/ rồi lướt sang ơ, cuối âm cong đầu lưỡi lên
14|eɪ|eɪ|Bắt đầu bằng /e/ rồi lướt sang /ɪ/, gần như ây; môi dẹt dần sang hai bên
15|aɪ|aɪ|Bắt đầu bằng a rồi lướt sang /ɪ/, gần như ai; miệng mở rộng rồi khép dần
16|ʊr|ʊə|Bắt đầu bằng /ʊ/ rồi lướt sang ơ, cuối âm cong đầu lưỡi lên
17|aʊ|aʊ|Bắt đầu bằng a rồi lướt sang /ʊ/, gần như ao; miệng mở rộng rồi môi tròn lại
18|ɔɪ|ɔɪ|Bắt đầu bằng o rồi lướt sang /ɪ/, gần như oi; môi tròn rồi dẹt dần
19|oʊ|əʊ|Bắt đầu bằng ơ rồi lướt sang /ʊ/, gần như âu; môi tròn dần lại
20|b|b|Như âm b trong tiếng Việt; mím môi rồi bật ra, thanh quản rung
21|g|g|Như âm g trong tiếng Việt; cuống lưỡi chạm vòm miệng rồi bật ra, thanh quản rung
22|v|v|Như âm v trong tiếng Việt; răng trên chạm nhẹ môi dưới, thanh quản rung
23|z|z|Đặt lưỡi như âm /s/ nhưng thanh quản rung, nghe như tiếng ong kêu
24|d|d|Như âm đ trong tiếng Việt; đầu lưỡi chạm lợi trên rồi bật ra, thanh quản rung
25|dʒ|dʒ|Phát âm giống /t∫/ nhưng có rung dây thanh quản
26|ð|ð|Đặt đầu lưỡi giữa hai hàm răng, đẩy hơi qua khe và rung thanh quản
27|ʒ|ʒ|Đặt môi và lưỡi như âm /ʃ/ nhưng thanh quản rung
28|p|p|Gần như âm p trong tiếng Việt; mím môi rồi bật hơi thật mạnh, thanh quản không rung
29|f|f|Như âm ph trong tiếng Việt; răng trên chạm nhẹ môi dưới, đẩy hơi qua khe
30|s|s|Như âm x trong tiếng Việt; đầu lưỡi gần lợi trên, đẩy hơi qua khe thật rõ
31|ʃ|ʃ|Gần như âm s uốn lưỡi; môi tròn và chu ra trước, đẩy hơi như khi nhắc giữ im lặng
32|k|k|Như âm c trong tiếng Việt nhưng bật hơi mạnh; thanh quản không rung
33|t|t|Đầu lưỡi chạm lợi trên rồi bật hơi mạnh, gần như âm th trong tiếng Việt
34|θ|θ|Đặt đầu lưỡi giữa hai hàm răng rồi đẩy hơi qua khe, thanh quản không rung
35|tʃ|tʃ|Gần như âm ch trong tiếng Việt; môi tròn và chu ra trước, bật hơi mạnh
36|m|m|Như âm m trong tiếng Việt; mím môi, hơi đi ra đằng mũi
37|ŋ|ŋ|Như âm ng trong tiếng Việt; cuống lưỡi chạm vòm miệng, hơi đi ra đằng mũi
38|l|l|Như âm l trong tiếng Việt; ở cuối từ vẫn giữ đầu lưỡi chạm lợi trên
39|j|j|Gần như âm i đọc lướt thật nhanh sang nguyên âm đứng sau
40|n|n|Như âm n trong tiếng Việt; đầu lưỡi chạm lợi trên, hơi đi ra đằng mũi
41|h|h|Như âm h trong tiếng Việt nhưng nhẹ hơn; miệng mở, đẩy hơi ra từ cổ họng
42|r|r|Cong đầu lưỡi vào trong mà không chạm vòm miệng; môi hơi tròn, thanh quản rung
43|w|w|Chu môi thật tròn như âm u rồi mở nhanh sang nguyên âm đứng sau
44|hw|w|Thổi nhẹ một hơi /h/ rồi đọc ngay âm /w/
45|əl|əl|Kết hợp âm /ə/, /l/
46|bi|biː
47|si|siː
48|di|diː
49|ɛf|ef
50|dʒi|dʒiː
51|eɪtʃ|eɪtʃ
52|kɛɪ|keɪ
53|ɛl|el
54|ɛm|em
55|ɛn|en
56|pi|piː
57|kju|kjuː
58|ɑr|ɑː
59|ɛs|es
60|ti|tiː
61|ju|juː
62|vi|viː
63|dʌblju|ˈdʌbljuː
64|ɛks|eks
65|waɪ|waɪ
66|zi|ziː
67|ə|ə|Âm ơ rất ngắn và nhẹ; miệng, môi và lưỡi đều thả lỏng
68|ɪz|ɪz|Kết hợp âm /ɪ/, /z/
69|ksp|ksp|Kết hợp âm /k/, /s/, /p/
71|pt|pt|Kết hợp âm /p/, /t/
72|pts|pts|Kết hợp âm /p/, /t/, /s/
73|pθ|pθ|kết hợp âm /p/, /θ/
74|pθs|pθs|kết hợp âm /p/, /θ/, /s/
75|ft|ft|Kết hợp âm /f/, /t/
76|fts|fts|Kết hợp âm /f/, /t/, /s/
77|fθ|fθ|Kết hợp âm /f/, /θ/
78|fθs|fθs|Kết hợp âm /f/, /θ/, /s/
79|θs|θs|Kết hợp âm /θ/, /s/
80|ts|ts|Kết hợp âm /t/, /s/
82|sp|sp|Kết hợp âm /s/, /p/
84|kt|kt|Kết hợp âm /k/, /t/
85|kts|kts|Kết hợp âm /k/, /t/, /s/
86|ks|ks|Kết hợp âm /k/, /s/
87|kθ|kθ|Kết hợp âm /k/, /θ/
88|kθs|kθs|Kết hợp âm /k/, /θ/, /s/
89|bz|bz|Kết hợp âm /b/, /z/
90|bd|bd|Kết hợp âm /b/, /d/
91|vz|vz|Kết hợp âm /v/, /z/
92|vd|vd|Kết hợp âm /v/, /d/
93|ðz|ðz|Kết hợp âm /ð/, /z/
94|ðd|ðd|Kết hợp âm /ð/, /d/
95|dz|dz|Kết hợp âm /d/, /z/
96|gz|gz|Kết hợp âm /g/, /z/
97|gd|gd|Kết hợp âm /g/, /d/
98|ʧt|ʧt|Kết hợp âm /ʧ/, /t/
99|ʤd|ʤd|Kết hợp âm /ʤ/, /d/
100|pl|pl|Kết hợp âm /p/, /l/
101|pr|pr|Kết hợp âm /p/, /r/
102|tr|tr|Kết hợp âm /t/, /r/
103|tw|tw|Kết hợp âm /t/, /w/
104|kl|kl|Kết hợp âm /k/, /l/
105|kr|kr|Kết hợp âm /k/, /r/
106|kw|kw|Kết hợp âm /k/, /w/
107|bl|bl|Kết hợp âm /b/, /l/
108|br|br|Kết hợp âm /b/, /r/
109|dr|dr|Kết hợp âm /d/, /r/
110|dw|dw|Kết hợp âm /d/, /w/
111|gl|gl|Kết hợp âm /g/, /l/
112|gr|gr|Kết hợp âm /g/, /r/
113|fl|fl|Kết hợp âm /f/, /l/
114|fr|fr|Kết hợp âm /f/, /r/
115|θr|θr|Kết hợp âm /θ/, /r/
116|ʃr|ʃr|Kết hợp âm /ʃ/, /r/
117|sl|sl|Kết hợp âm /s/, /l/
118|st|st|Kết hợp âm /s/, /t/
120|sk|sk|Kết hợp âm /s/, /k/
121|sm|sm|Kết hợp âm /s/, /m/
122|sn|sn|Kết hợp âm /s/, /n/
123|sf|sf|Kết hợp âm /s/, /f/
124|spl|spl|Kết hợp âm /s/, /p/, /l/
125|spr|spr|Kết hợp âm /s/, /p/, /r/
126|str|str|Kết hợp âm /s/, /t/, /r/
127|skr|skr|Kết hợp âm /s/, /k/, /r/
128|skw|skw|Kết hợp âm /s/, /k/, /w/
129|ɾ|d|Như âm d trong tiếng Việt nhưng bật hơi mạnh hơn, thanh quản rung
130|jə|jə|Kết hợp âm /j/, /ə/
131|ən|ən|Kết hợp âm /ə/, /n/
132|zed|zed|
133|wʌ|wʌ|Kết hợp âm /w/, /ʌ/
134|kj|kj|Kết hợp âm /k/, /j/
135|jʊ|jʊ|Kết hợp âm /j/, /ʊ/
`;

export const listword = TABLE.trim()
  .split('\n')
  .map(line => {
    const [id, wordElsa, wordEE, describe] = line.split('|');
    return { id: Number(id), wordElsa, wordEE, describe };
  });

/** Clusters are sounds of their own here: nothing is looked up letter by letter. */
export const guideTo = (sound: string): string | undefined =>
  listword.find(({ wordElsa }) => wordElsa === sound)?.describe || undefined;
