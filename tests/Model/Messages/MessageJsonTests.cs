/*
 * Checks the JSON form of requests and answers: the class name they carry, the two steps of
 * reading, and the forms of enumerations, lists and times. An answer is first read as a
 * ResponseHeader that keeps unknown members aside; its Id then leads through FindClass to the
 * class that Fill completes. Read joins these steps for the tests, while others call them singly
 * to look in between.
 */
using System.Text.Json;

namespace Vantor.Model.Tests.Messages;

public class MessageJsonTests
{
    /// <summary>
    /// The Id in the text must name a known message class that fits T; otherwise FindClass gives
    /// null or the cast fails.
    /// </summary>
    private static T Read<T>(string json) where T : ResponseHeader
    {
        var header = MessageJson.ReadHeader(json);
        return (T)MessageJson.Fill(header, MessageJson.FindClass(header.Id)!);
    }

    /// <summary>
    /// The whole text is compared, so the order of members counts too: Id comes last, and members
    /// left at 0 are written as well.
    /// </summary>
    [Fact]
    public void ARequestNamesItsClassAndWritesEveryMember() =>
        Assert.Equal("""{"triggerIndex":0,"skillCardIndex":7,"targetPivot":0,"Id":"Vantor.UseSkillCard"}""",
            MessageJson.Write(new UseSkillCard { skillCardIndex = 7 }));

    [Fact]
    public void AnAnswerIsReadAsAHeaderAndThenAsItsClass()
    {
        var header = MessageJson.ReadHeader("""
            {
                "Id": "Vantor.LocalResponse.GiveTurn", "ResultCode": "success", "ErrorMessage": null,
                "mana": 3, "TurnCount": 2, "unknown": 1
            }
            """);
        Assert.Equal(ProtocolEnum.ResultCode.Success, header.ResultCode);
        // What the header does not know is kept in the order of the text; Fill takes its values
        // from there and passes over the unknown one.
        Assert.Equal(["mana", "TurnCount", "unknown"], header.ExtensionData!.Select(member => member.Key));

        var answer = (LocalResponse.GiveTurn)MessageJson.Fill(header, MessageJson.FindClass(header.Id)!);
        // TurnCount in the text fills turnCount, so the case of a name does not matter.
        Assert.Equal((3, 2), (answer.mana, answer.turnCount));
    }

    [Fact]
    public void SeveralAnswersKeepTheirOrderAndContent()
    {
        var all = new CommonResponse();
        all.Add(new LocalResponse.GiveTurn { mana = 3 });
        all.Add(new LocalResponse.SetMana { Mana = 2, ResultCode = ProtocolEnum.ResultCode.NotEnoughBadge });
        var answers = Read<CommonResponse>(MessageJson.Write(all)).responseList;

        Assert.Equal(["Vantor.LocalResponse.GiveTurn", "Vantor.LocalResponse.SetMana"], answers.Select(answer => answer.Id));
        // The elements of the list are headers so far: the result code can be read at once, but
        // Mana only after Fill.
        Assert.Equal(ProtocolEnum.ResultCode.NotEnoughBadge, answers[1].ResultCode);
        Assert.Equal(2, ((LocalResponse.SetMana)MessageJson.Fill(answers[1], typeof(LocalResponse.SetMana))).Mana);
    }

    /// <summary>Each form in which an enumeration travels, and every other form in which it is understood.</summary>
    [Theory]
    // A number.
    [InlineData(typeof(LocalResponse.ClearStageComplete), """ "State":20 """, """ "State":"IsChapter" """)]
    // A name.
    [InlineData(typeof(LocalResponse.ClearStageComplete), """ "ResultCode":"ExpiredToken" """, """ "ResultCode":16 """)]
    // A keyword.
    [InlineData(typeof(UserStage), """ "Type":"보스전투" """, """ "Type":"보스전투" """)]
    // A key.
    [InlineData(
        typeof(LocalResponse.RefreshBuff),
        """ "buffMap":{"Defence":{"BuffId":"Defence" """,
        """ "buffMap":{"DEFENCE":{"BuffId":"방어" """)]
    public void EnumerationsTravelInTheirForm(Type type, string written, string alsoRead)
    {
        foreach (var form in new[] { written, alsoRead })
        {
            // Closes what the form opened, plus the outer brace: a plain member needs one, the
            // buffMap form with its two open braces needs three.
            var json = "{" + form + new string('}', form.Count(c => c == '{') + 1);
            // Both forms must come out as the first one, so 16 is read as a result code but
            // written as ExpiredToken. Trim removes the blanks that keep the quotes apart in the
            // literals.
            Assert.Contains(written.Trim(), MessageJson.Write(JsonSerializer.Deserialize(json, type, MessageJson.Options)!));
        }
    }

    [Fact]
    public void ANullLeavesAListEmptyAndATimeIsUtc()
    {
        var answer = Read<LocalResponse.GetSkillCondition>("""{"Id":"Vantor.LocalResponse.GetSkillCondition","HandCardList":null}""");
        Assert.Empty(answer.HandCardList);

        // Nine o'clock at +09:00 is midnight in UTC; the moment is kept and the offset becomes Z.
        const string sent = """{"DailyResetDate":"2026-01-02T09:00:00+09:00"}""";
        var pass = JsonSerializer.Deserialize<UserBattlePass>(sent, MessageJson.Options)!;
        Assert.Contains("\"DailyResetDate\":\"2026-01-02T00:00:00Z\"", MessageJson.Write(pass));
    }

    [Fact]
    public void OnlyMessagesAreFoundByName()
    {
        // The name comes from the text of a message, so types that are not messages must give
        // null, whether from the system or from this model. A message is also found without its
        // namespace.
        Assert.Null(MessageJson.FindClass("System.IO.FileInfo"));
        Assert.Null(MessageJson.FindClass("Vantor.Model.UserInfo"));
        Assert.Equal(typeof(CommonResponse), MessageJson.FindClass("CommonResponse"));
    }
}
