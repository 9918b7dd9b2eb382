import { render } from 'preact';
import english from '../../public/assets/translations/en-US.json';
import { OptionPicture, type PictureQuestion, QuestionPicture } from '../../src/assessments/pictures';

const { questions } = window as unknown as { questions: PictureQuestion[] };

const Option = ({ question, option }: { question: PictureQuestion; option: number }) => (
  <div style="height:110px;padding:8px;border-radius:20px;border:3px solid #2d1d6c;background:#3c2c7e;color:#fff;box-sizing:border-box">
    <OptionPicture question={question} option={option} />
  </div>
);

const Question = ({ question }: { question: PictureQuestion }) => (
  <div style="width:375px;padding:12px 16px;box-sizing:border-box;background:#5a3fb0;color:#fff;text-align:center">
    <small>{question.id}</small>
    <div style="width:316px;height:316px;margin:0 auto">
      <QuestionPicture question={question} />
    </div>
    <p style="font-size:20px;font-weight:600;margin:10px 0">{english[question.kind]}</p>
    <div style="display:grid;grid-template-columns:repeat(3,1fr);gap:10px">
      {question.options.map((_, i) => (
        <Option key={i} question={question} option={i} />
      ))}
    </div>
  </div>
);

render(
  <div style="display:grid;grid-template-columns:repeat(4,1fr);gap:10px">
    {questions.map(question => (
      <Question key={question.id} question={question} />
    ))}
  </div>,
  document.body,
);
