/*
 * Tests the checks on what a user types or spends: club names, banned words, credits, single
 * characters and mail addresses. Most are plain calls with an expected answer. The checks that
 * also open a dialog are observed through listeners on the ZavoController events, which collect
 * the options sent with each request.
 */
using Content;
using Platform;

namespace Zavo.Tests;

public sealed class ValidatorTests : OwnedClub
{
    public ValidatorTests()
    {
        GameData.Register();
        UIController.AddTo(Scenes.Persistent);
    }

    /// <summary>
    /// Names have 3 to 18 characters and at most three words. "one two three four" is exactly 18
    /// characters long, so it fails by its fourth word and not by its length.
    /// </summary>
    [Theory]
    [InlineData("AB", false)]
    [InlineData("ABC", true)]
    [InlineData("Eighteen character", true)]
    [InlineData("Nineteen characters", false)]
    [InlineData("   ", false)]
    [InlineData("Two  blanks", false)]
    [InlineData(" leading", false)]
    [InlineData("trailing ", false)]
    [InlineData("one two three", true)]
    [InlineData("one two three four", false)]
    public void A_clubs_name_follows_the_rules(string name, bool isValid) =>
        Assert.Equal(isValid, Validator.NameIsValid(ZavoConstants.ClubName, name));

    [Fact]
    public void A_banned_word_empties_the_field()
    {
        StaticData.BannedWords = ["rude"];
        List<BannedWordModalOpts> asked = [];
        ZavoController.Instance.Events.AddListener<BannedWordModalOpts>(asked.Add);
        // "rude" sits inside "CRUDEst", so the match ignores case and word borders. The text to
        // check is passed apart from the field, which is only emptied on a hit.
        var field = new TextField { Value = "FC CRUDEst" };

        Assert.False(Validator.CheckBannedWordFromInputField(field, "zavo-club-name", field.Value));
        Assert.Equal("", field.Value);
        Assert.Single(asked);
        Assert.True(Validator.CheckBannedWordFromInputField(field, "zavo-club-name", "FC Polite"));
    }

    [Fact]
    public void Money_may_be_spent_to_the_last_coin()
    {
        ZavoController.Zavoaccount.ZavoCredits = 40;
        List<InsuficientFundsModalOpts> offered = [];
        ZavoController.Instance.Events.AddListener<InsuficientFundsModalOpts>(offered.Add);

        Assert.True(Validator.ValidateUserCredits(40));
        // With onlyValidate the answer is the same, but no offer is sent; the plain call for 41
        // credits sends one.
        Assert.False(Validator.ValidateUserCredits(41, onlyValidate: true));
        Assert.Empty(offered);
        Assert.False(Validator.ValidateUserCredits(41));
        Assert.Single(offered);
    }

    /// <summary>
    /// The validator inserts an accepted character itself: '7' typed at position 1 turns "ab" into
    /// "a7b" and moves the position to 2. A refused one returns '\0' and leaves both as they were.
    /// </summary>
    [Theory]
    [InlineData('é', 'é')]
    [InlineData('7', '7')]
    [InlineData(' ', ' ')]
    [InlineData('-', '\0')]
    [InlineData('☀', '\0')]
    public void A_field_takes_letters_digits_and_blanks(char typed, char taken)
    {
        (string text, int position) = ("ab", 1);
        Assert.Equal(taken, new ASCIIValidator().Validate(ref text, ref position, typed));
        Assert.Equal(taken == '\0' ? ("ab", 1) : ($"a{typed}b", 2), (text, position));
    }

    /// <summary>
    /// Blanks around the address are tolerated, but a display name with angle brackets is refused,
    /// though mail headers allow that form.
    /// </summary>
    [Theory]
    [InlineData(" coach@club.example ", true)]
    [InlineData("coach@club.example.", false)]
    [InlineData("Coach <coach@club.example>", false)]
    [InlineData("coach", false)]
    public void A_mail_address_is_recognised(string text, bool isAddress) =>
        Assert.Equal(isAddress, Helpers.EmailValidation(text));

    /// <summary>
    /// Each picture here fits in one UTF-16 char, as the method sees one char at a time. The
    /// question mark is refused along with them.
    /// </summary>
    [Theory]
    [InlineData('?', '\0')]
    [InlineData('⚽', '\0')]
    [InlineData('™', '\0')]
    [InlineData('#', '#')]
    [InlineData('ß', 'ß')]
    public void Pictures_among_characters_are_refused(char typed, char taken) =>
        Assert.Equal(taken, Validator.CheckForEmoji(typed));
}
