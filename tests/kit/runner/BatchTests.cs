namespace Tests;

public class BatchTests
{
    [Theory]
    [InlineData("rules/world kit/runner/ BatchTests BatchTests.ANameThat*", "")]
    [InlineData("rules BatchTest worlds BatchTests.Nothing*", "BatchTest worlds BatchTests.Nothing*")]
    public void ANameThatNoTestHasIsTold(string wanted, string unknown) =>
        Assert.Equal(unknown.Split(' ', StringSplitOptions.RemoveEmptyEntries), Batch.Unknown(wanted.Split(' ')));
}
